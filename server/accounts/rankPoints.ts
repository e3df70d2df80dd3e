/*
 * Keeps a player's ranking scores in one record per day and totals them when a ranking asks. Both
 * writers go through `today`, which finds or starts the record of the current midnight. `pointsIn`
 * takes its bounds from `spanOf` and sums the records that start between them, so no period needs
 * a counter or a reset.
 */
import { addDays, midnight, monday, monthsBegin } from '../days';
import { type Account, kept } from './Account';

/** What rankings compare players by. */
export type Points = 'peak' | 'boss' | 'hatching' | 'treasure';
export type RankPeriod = 'today' | 'yesterday' | 'week' | 'month' | 'lastMonth';

/** This month and the last one. */
const DAYS_KEPT = 62;

/** The latest day comes first; each begins at its midnight. */
const saved = kept('rankPoints', () => ({ days: [] as ({ start: number } & Partial<Record<Points, number>>)[] }));

export function addPoints(account: Account, points: Points, count: number, now: number): void {
  const day = today(account, now);
  day[points] = (day[points] ?? 0) + count;
}

/** For rankings in which the best of the day counts. */
export function raisePoints(account: Account, points: Points, reached: number, now: number): void {
  const day = today(account, now);
  day[points] = Math.max(day[points] ?? 0, reached);
}

function today(account: Account, now: number) {
  const mine = saved(account);
  const start = midnight(now);
  const [latest] = mine.days;
  if (latest?.start === start) return latest;
  const day: (typeof mine.days)[number] = { start };
  // Days without points have no record, so the 62 kept may reach back further than two months.
  mine.days = [day, ...mine.days].slice(0, DAYS_KEPT);
  return day;
}

/** From when until when a period lasts. */
export function spanOf(period: RankPeriod, now: number): readonly [from: number, to: number] {
  const [today, month] = [midnight(now), monthsBegin(now)];
  // 31 days after the first is in the next month for every month: 1 February leads to 4 March, or
  // 3 March in a leap year, and `monthsBegin` goes back to the 1st.
  const spans: Readonly<Record<RankPeriod, readonly [from: number, to: number]>> = {
    today: [today, addDays(today, 1)],
    yesterday: [addDays(today, -1), today],
    week: [monday(now), addDays(monday(now), 7)],
    month: [month, monthsBegin(addDays(month, 31))],
    lastMonth: [monthsBegin(month - 1), month],
  };
  return spans[period];
}

export function pointsIn(account: Account, points: Points, period: RankPeriod, now: number): number {
  const [from, to] = spanOf(period, now);
  const days = saved(account).days.filter(({ start }) => start >= from && start < to);
  // Fractions stay in the records and only the sum is rounded down: 0.6 and 0.6 make 1, not 0.
  return Math.floor(days.reduce((sum, day) => sum + (day[points] ?? 0), 0));
}
