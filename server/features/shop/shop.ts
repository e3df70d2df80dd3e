import { OfferFamily } from '#rules/OfferFamily';
import type { Feature } from '../../Feature';
import { boughtOf } from './families';
import { purchases } from './purchases';

/** Tells players which goods they have ever bought, and which packs they have bought today, this week and this month. */
export default {
  messages: {
    ShopItemList: (player) => ({ FirstRecharge: purchases(player.account).FirstRecharge }),
    DailyRecharge: (player) => ({ ID: boughtOf(player, OfferFamily.Daily) }),
    WeeklyRechargeResp: (player) => ({ ID: boughtOf(player, OfferFamily.Weekly) }),
    MonthRechargeResp: (player) => ({ ID: boughtOf(player, OfferFamily.Monthly) }),
  },
} satisfies Feature;
