import { moonGift } from '#rules/moon';
import { kept } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { give, tellDuration } from '../../give';

const greeted = kept('moonGreeting', () => ({ isGreeted: false }));

/** A gift for a player's first visit to the full moon's festival. It comes only once, even if the festival comes again. */
export default {
  messages: {
    HuaHaoYueYuanBeginResp(player) {
      if (!calendarOf(player.clock).isOpen('moon')) return { ResCode: 'over' };
      const mine = greeted(player);
      if (mine.isGreeted) return { ResCode: 'taken' };
      mine.isGreeted = true;
      return { ResCode: 'done', CfgAward: tellDuration(moonGift), RealAward: give(player, moonGift) };
    },
  },
} satisfies Feature;
