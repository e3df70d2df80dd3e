import { moonGift } from '#rules/moon';
import { kept } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { payOut } from '../../give';

const greeted = kept('moonGreeting', () => ({ isGreeted: false }));

/** A gift for a player's first visit to the full moon's festival. It comes only once, even if the festival comes again. */
export default {
  messages: {
    HuaHaoYueYuanBeginResp(player) {
      if (!calendarOf(player.clock).isOpen('moon')) return { ResCode: 'over' };
      const mine = greeted(player);
      if (mine.isGreeted) return { ResCode: 'taken' };
      mine.isGreeted = true;
      return { ResCode: 'done', ...payOut(player, moonGift) };
    },
  },
} satisfies Feature;
