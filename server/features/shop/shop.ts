import { OfferFamily } from '#rules/OfferFamily';
import type { Feature } from '../../Feature';
import { purchases } from './boughtOnce';
import { boughtOf } from './families';

/** Tells players what they have bought: ever, and of the packs of the day, the week and the month. */
export default {
  messages: {
    ShopItemList: (player) => ({ FirstRecharge: purchases(player.account).FirstRecharge }),
    DailyRecharge: (player) => ({ ID: boughtOf(player, OfferFamily.Daily) }),
    WeeklyRechargeResp: (player) => ({ ID: boughtOf(player, OfferFamily.Weekly) }),
    MonthRechargeResp: (player) => ({ ID: boughtOf(player, OfferFamily.Monthly) }),
  },
} satisfies Feature;
