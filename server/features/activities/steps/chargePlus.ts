/*
 * Adds up what a player pays while the activity is open, for the day and in total, and derives
 * three kinds of rewards from these sums. The red dot, the claims and the mailing of leftovers
 * share the list that `rewards` builds anew on each call. An entry's state is fixed when it is
 * built, but its `note` writes to the kept record, so the next call shows it as claimed.
 */
import { PAID_DAYS } from '#rules/activities/packs';
import type { Someone } from '../../../accounts/Account';
import { keptFor, keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { claimable, claimed, claimState, type Gift, give } from '../../../give';
import { stepsOf } from '../awards';
import { mailsLeftovers } from '../leftovers';
import { waitsIn } from '../redDots';

const NAME = 'chargePlus';
/**
 * The kinds of rewards: for the day, the chest, and the steps of the total. The first two have one row each in the activity's rewards, and
 * the steps follow.
 */
const [ofDay, chest, ofTotal] = [1, 2, 3];

const paid = keptFor(NAME, () => ({ total: 0, days: 0, hasChest: false, claimed: [] as number[] }));
const paidToday = keptToday(NAME, () => ({ sum: 0, isClaimed: false }));

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || deed.price <= 0 || !calendarOf(player.clock).isOpen(NAME)) return;
  const [mine, today] = [paid(player), paidToday(player)];
  // A sum of 0 marks the first payment of the day, so this must come before the price is added.
  // Two payments of 68 and 4 on one day thus count as one day.
  if (today.sum === 0) mine.days++;
  today.sum += deed.price;
  mine.total += deed.price;
});

/** All rewards with their states. `note` marks a reward as claimed. */
function rewards(player: Someone) {
  const [mine, today] = [paid(player), paidToday(player)];
  // The third row gets id 1 below, and `claimed` stores that id, so inserting a row among the
  // totals would shift what players have already claimed.
  const [goal, box, ...totals] = stepsOf(NAME);
  return [
    {
      type: ofDay,
      id: 0,
      award: goal?.Award ?? [],
      state: claimState(today.isClaimed, today.sum >= (goal?.Value ?? 0)),
      note: () => {
        today.isClaimed = true;
      },
    },
    {
      type: chest,
      id: 0,
      award: box?.Award ?? [],
      state: claimState(mine.hasChest, mine.days >= PAID_DAYS),
      note: () => {
        mine.hasChest = true;
      },
    },
    ...totals.map(({ Value, Award }, i) => ({
      type: ofTotal,
      id: i + 1,
      award: Award,
      state: claimState(mine.claimed.includes(i + 1), mine.total >= Value),
      note: () => {
        mine.claimed.push(i + 1);
      },
    })),
  ];
}

const waiting = (player: Someone) => rewards(player).filter(({ state }) => state === claimable);

waitsIn(NAME, (player) => waiting(player).length > 0);

const take = (due: ReturnType<typeof waiting>) =>
  due.flatMap(({ award, note }): Gift[] => {
    // Noting each reward as it is handed over keeps a later mailing from sending it again.
    note();
    return award;
  });
mailsLeftovers(NAME, (player) => take(waiting(player)));
// Only the reward for the day is due at midnight. The chest and the totals can still be claimed on
// later days.
mailsLeftovers(NAME, (player) => take(waiting(player).filter(({ type }) => type === ofDay)), 'day');

/** Rewards for the payments of a day, for paying on seven days, and for all payments together. */
export default {
  messages: {
    AddRechargeInfoResp(player) {
      const [mine, today] = [paid(player), paidToday(player)];
      const [day, box, ...totals] = rewards(player);
      return {
        CurRecharge: Math.floor(today.sum),
        CurGotState: day?.state,
        RecDayCnt: mine.days,
        RecDayGotState: box?.state,
        TotalRecharge: Math.floor(mine.total),
        TotalGotState: totals.map(({ id, state }) => ({ ID: id, State: state })),
      };
    },
    AddRechargeAwardReq(player, { Type = 0, ID = 0 }) {
      // A request without a Type gets 0, which matches no kind, and so ends in 'unknown'.
      const reward = rewards(player).find(({ type, id }) => type === Type && id === ID);
      if (!reward || !calendarOf(player.clock).current(NAME)) return { ResCode: 'unknown' };
      if (reward.state !== claimable) return { ResCode: reward.state === claimed ? 'taken' : 'early' };
      reward.note();
      return { ResCode: 'done', CfgAward: give(player, reward.award) };
    },
  },
} satisfies Feature;
