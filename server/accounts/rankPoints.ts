import { midnight, monday, monthsBegin } from '../days';
import { type Account, kept } from './Account';

/** What rankings compare players by. */
export type Points = 'peak' | 'boss';
export type RankPeriod = 'today' | 'yesterday' | 'week' | 'month' | 'lastMonth';

/** This month and the last one. */
const DAYS_KEPT = 62;

/** The latest day comes first; each begins at its midnight. */
const saved = kept('rankPoints', () => ({ days: [] as ({ start: number } & Record<Points, number>)[] }));

export function addPoints(account: Account, points: Points, count: number, now: number): void {
  const mine = saved(account);
  const start = midnight(now);
  if (mine.days[0]?.start !== start) mine.days = [{ start, peak: 0, boss: 0 }, ...mine.days].slice(0, DAYS_KEPT);
  const [today] = mine.days;
  if (today) today[points] += count;
}

export function pointsIn(account: Account, points: Points, period: RankPeriod, now: number): number {
  const [today, month] = [midnight(now), monthsBegin(now)];
  const [from, to = Number.POSITIVE_INFINITY] = {
    today: [today],
    yesterday: [midnight(today - 1), today],
    week: [monday(now)],
    month: [month],
    lastMonth: [monthsBegin(month - 1), month],
  }[period] as [from: number, to?: number];
  const days = saved(account).days.filter(({ start }) => start >= from && start < to);
  return Math.floor(days.reduce((sum, day) => sum + day[points], 0));
}

/** All who have any, the best first. */
export function ranked(accounts: readonly Account[], points: Points, period: RankPeriod, now: number) {
  return accounts
    .map((account) => ({ account, value: pointsIn(account, points, period, now) }))
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value);
}
