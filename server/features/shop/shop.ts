import { countPack, packsOf } from '../../accounts/limitedPacks';
import { purchases } from '../../accounts/purchases';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';

followDeeds((account, deed, now) => {
  if (deed.what === 'buy') countPack(account, deed.goods, now);
});

/** Tells players what they have bought: ever, and of the packs of the day, the week and the month. */
export default {
  messages: {
    ShopItemList: (player) => ({ FirstRecharge: purchases(player.account).FirstRecharge }),
    DailyRecharge: (player) => ({ ID: packsOf.day(player.account, player.clock.now()).bought }),
    WeeklyRechargeResp: (player) => ({ ID: packsOf.week(player.account, player.clock.now()).bought }),
    MonthRechargeResp: (player) => ({ ID: packsOf.month(player.account, player.clock.now()).bought }),
  },
} satisfies Feature;
