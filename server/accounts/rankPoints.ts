import { midnight, monday } from '../days';
import { type Account, kept } from './Account';

/** What rankings compare players by. */
export type Points = 'peak' | 'boss';
export type RankPeriod = 'today' | 'yesterday' | 'week';

const DAYS_KEPT = 8;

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
  const today = midnight(now);
  const from = { today, yesterday: midnight(today - 1), week: monday(now) }[period];
  const isOver = (start: number) => period === 'yesterday' && start >= today;
  const days = saved(account).days.filter(({ start }) => start >= from && !isOver(start));
  return Math.floor(days.reduce((sum, day) => sum + day[points], 0));
}
