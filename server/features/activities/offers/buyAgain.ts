/*
 * Sells packs whose contents depend on earlier purchases. The shop asks for the goods by id and
 * gets the items that fit this buyer at this moment; `paid` then notes the time, which decides
 * about the extra of the next purchase. The shop and the info message use the same `limit`, so
 * their counts agree.
 */
import type { AgainPacks } from '#rules/activities/awards';
import { ChargeKind } from '#rules/ChargeKind';
import { kept, type Someone } from '../../../accounts/Account';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { sellGoods } from '../../shop/goods';
import { timesBought } from '../../shop/limits';
import { awardsOf } from '../awards';

const HOUR = 3600;
const limit = { times: 5, each: 'day' } as const;

/** When each pack was last bought. */
const latest = kept('buyAgain', () => ({ bought: {} as Record<number, number> }));

const tiers = () => awardsOf<AgainPacks>('buyAgain').Awards;

/** For how many more seconds buying the pack again brings an extra. */
const secondsLeft = (player: Someone, goods: number) =>
  Math.max(0, Math.ceil(HOUR - (player.clock.now() - (latest(player).bought[goods] ?? 0)) / 1000));

sellGoods((id, buyer) => {
  const tier = tiers().find(({ AwardName }) => AwardName === id);
  if (!tier) return undefined;
  const isFirst = timesBought(buyer, id, limit) === 0;
  // Bought 20 minutes ago, 3600 - 1200 = 2400 seconds are left, and `Award3` is added. The first
  // purchase of a day brings `Award1` alone, even if the last one was less than an hour ago on the
  // day before.
  const items = isFirst ? tier.Award1 : [...tier.Award2, ...(secondsLeft(buyer, id) > 0 ? tier.Award3 : [])];
  return {
    items,
    kind: ChargeKind.BuyAgain,
    limit,
    isClosed: !calendarOf(buyer.clock).isOpen('buyAgain'),
    paid() {
      // Each purchase starts the hour anew.
      latest(buyer).bought[id] = buyer.clock.now();
    },
  };
});

/** Packs that bring more when they are bought again, and even more within an hour. */
export default {
  messages: {
    DailyAgainBuyInfoResp: (player) => ({
      Info: tiers().map(({ AwardName: GoodsID }) => {
        const BuyTimes = timesBought(player, GoodsID, limit);
        // Before the day's first purchase the countdown is 0, because no extra could be had then.
        return { GoodsID, BuyTimes, LeftTimes: limit.times - BuyTimes, CountDown: BuyTimes > 0 ? secondsLeft(player, GoodsID) : 0 };
      }),
    }),
  },
} satisfies Feature;
