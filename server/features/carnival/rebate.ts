/*
 * Turns what a player paid today into tiers, each with a free reward and a pack that may be
 * bought. `rechargedOf` holds the day's sum, which purchases raise while the carnival is open, and
 * the rewards already claimed. A claim by message and the mail for leftovers both go through
 * `tryClaim` on that same list, so they agree on what is still due.
 */
import { rebates } from '#rules/carnival';
import { OfferFamily } from '#rules/OfferFamily';
import { rebateStates } from '#rules/states';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { give, tryClaim } from '../../give';
import { table } from '../../tables';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { sellGoods } from '../shop/goods';
import { type Limit, timesBought } from '../shop/limits';
import { rechargedOf } from './record';

const daily: Limit = { times: 1, each: 'day' };

waitsIn('carnival', (player) => {
  const { sum, claimed } = rechargedOf(player);
  return rebates.some(({ goods, need }) => sum >= need && !claimed.includes(goods));
});

mailsLeftovers(
  'carnival',
  (player) => {
    const { sum, claimed } = rechargedOf(player);
    return rebates.flatMap(({ goods, need, free }) => (tryClaim(claimed, goods, sum >= need) ? [] : free));
  },
  'day',
);

sellGoods((id, buyer) => {
  const pack = table('CfgPreferential').find((row) => row.id === id && row.type === OfferFamily.Rebates);
  if (!pack) return undefined;
  // A pack that is in the table but in no tier gets an endless need. No sum reaches it, so it
  // stays closed.
  const need = rebates.find(({ goods }) => goods === id)?.need ?? Number.POSITIVE_INFINITY;
  const isClosed = !calendarOf(buyer.clock).isOpen('carnival') || rechargedOf(buyer).sum < need;
  return { items: pack.prize as [number, number][], kind: OfferFamily.Rebates, isOfRooms: true, limit: daily, isClosed };
});

/** The payments of a day bring rewards at the carnival, and packs at a lower price. */
export default {
  messages: {
    QiXiDailyRechargeResp(player) {
      const { sum, claimed } = rechargedOf(player);
      // Only the shown amount is rounded down. The states compare the exact sum, so 5.9 paid shows
      // as 5.
      return {
        Amount: Math.floor(sum),
        Info: rebates.map(({ goods, need }) => ({
          Amount: need,
          ReceivedState: claimed.includes(goods) ? rebateStates.claimed : sum >= need ? rebateStates.claimable : rebateStates.ahead,
          BuyState:
            timesBought(player, goods, daily) > 0 ? rebateStates.claimed : sum >= need ? rebateStates.claimable : rebateStates.ahead,
        })),
      };
    },
    QiXiDailyReceiveReq(player, { ID = 0 }) {
      const tier = rebates.find(({ goods }) => goods === ID);
      const { sum, claimed } = rechargedOf(player);
      const isDue = tier !== undefined && sum >= tier.need && calendarOf(player.clock).current('carnival') !== undefined;
      // An unknown `ID` stops at `!tier` and never reaches the list of claims. A truthy answer
      // from `tryClaim` is a refusal.
      if (!tier || tryClaim(claimed, ID, isDue)) return { ResCode: 'failed' };
      return { ResCode: 'done', CfgProp: give(player, tier.free) };
    },
  },
} satisfies Feature;
