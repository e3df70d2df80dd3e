import { moonGift } from '#rules/moon';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { give, tellDuration, tryClaim } from '../../give';
import { moonOf } from './record';

/** The first visit to the full moon's festival brings a gift, once each time it comes. */
export default {
  messages: {
    HuaHaoYueYuanBeginResp(player) {
      if (!calendarOf(player.clock).isOpen('moon')) return { ResCode: 'over' };
      if (tryClaim(moonOf(player).greeted, 1, true)) return { ResCode: 'taken' };
      return { ResCode: 'done', CfgAward: tellDuration(moonGift), RealAward: give(player, moonGift) };
    },
  },
} satisfies Feature;
