import { purchases } from '../../accounts/purchases';
import type { Feature } from '../../Feature';
import { boughtOf } from './families';

/** The families of packs that are sold once in a period. */
const [daily, weekly, monthly] = [6, 16, 84];

/** Tells players what they have bought: ever, and of the packs of the day, the week and the month. */
export default {
  messages: {
    ShopItemList: (player) => ({ FirstRecharge: purchases(player.account).FirstRecharge }),
    DailyRecharge: (player) => ({ ID: boughtOf(player, daily) }),
    WeeklyRechargeResp: (player) => ({ ID: boughtOf(player, weekly) }),
    MonthRechargeResp: (player) => ({ ID: boughtOf(player, monthly) }),
  },
} satisfies Feature;
