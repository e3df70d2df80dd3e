import { countPack, packsOf } from '../../accounts/limitedPacks';
import { purchases } from '../../accounts/purchases';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';

followDeeds((player, deed) => {
  if (deed.what === 'buy') countPack(player, deed.goods);
});

/** Tells players what they have bought: ever, and of the packs of the day, the week and the month. */
export default {
  messages: {
    ShopItemList: (player) => ({ FirstRecharge: purchases(player.account).FirstRecharge }),
    DailyRecharge: (player) => ({ ID: packsOf.day(player).bought }),
    WeeklyRechargeResp: (player) => ({ ID: packsOf.week(player).bought }),
    MonthRechargeResp: (player) => ({ ID: packsOf.month(player).bought }),
  },
} satisfies Feature;
