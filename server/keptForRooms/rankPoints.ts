import { activityRow, ROUND } from '#rules/activities';
import { type Account, kept } from '../accounts/Account';
import { addDays, daysBetween, midnight, monday, monthsBegin } from '../days';

/** The kinds of points by which rankings compare players. */
export type Points =
  | 'peak'
  | 'boss'
  | 'pearls'
  | 'coupons'
  | 'honour'
  | 'bombs'
  | 'hatching'
  | 'treasure'
  | 'bounty'
  | 'beasts'
  | 'beast'
  | 'wrath'
  | 'tower'
  | 'hearts'
  | HuntPoints;
/** These count only while the hunt of the white tiger and the hunt of bosses run. */
type HuntPoints = 'tiger' | 'heroes';
export type RankPeriod =
  'today' | 'yesterday' | 'week' | 'lastWeek' | 'month' | 'lastMonth' | 'season' | 'lastSeason' | 'hunt' | 'lastHunt';

/** The length of a season in days. Seasons follow each other without a gap. */
const SEASON = activityRow('season').days;
/** Points are kept for this season and the last one. */
const DAYS_KEPT = 2 * SEASON;

/** A player's points by day, the latest day first. `start` is the midnight at which the day began. */
const saved = kept('rankPoints', () => ({ days: [] as ({ start: number } & Partial<Record<Points, number>>)[] }));

export function addPoints(account: Account, points: Points, count: number, now: number): void {
  const day = today(account, now);
  day[points] = (day[points] ?? 0) + count;
}

/** Notes the points if they are the best of the day, for rankings in which only those count. */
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
  mine.days = [day, ...mine.days].slice(0, DAYS_KEPT);
  return day;
}

/** When a period begins and ends. */
export function spanOf(period: RankPeriod, now: number): readonly [from: number, to: number] {
  const [today, week, month] = [midnight(now), monday(now), monthsBegin(now)];
  const season = addDays(today, -(daysBetween(monday(0), today) % SEASON));
  const hunt = huntBefore(addDays(today, 1));
  const lastHunt = hunt[1] <= today ? hunt : huntBefore(hunt[0]);
  const spans: Readonly<Record<RankPeriod, readonly [from: number, to: number]>> = {
    today: [today, addDays(today, 1)],
    yesterday: [addDays(today, -1), today],
    week: [week, addDays(week, 7)],
    lastWeek: [addDays(week, -7), week],
    month: [month, monthsBegin(addDays(month, 31))],
    lastMonth: [monthsBegin(month - 1), month],
    season: [season, addDays(season, SEASON)],
    lastSeason: [addDays(season, -SEASON), season],
    hunt,
    lastHunt,
  };
  return spans[period];
}

/** The latest hunt that had begun before that midnight. */
function huntBefore(midnight: number): readonly [from: number, to: number] {
  const { from, days, closes = 0 } = activityRow('tigerHunt');
  const passed = daysBetween(monday(0), midnight) - 1 - from;
  const begins = addDays(midnight, -1 - (((passed % ROUND) + ROUND) % ROUND));
  return [begins, addDays(begins, days - closes)];
}

/** Whether points of that kind could be won on that day. */
export function countsOn(points: Points, day: number): boolean {
  if (points !== 'tiger' && points !== 'heroes') return true;
  return day < huntBefore(addDays(day, 1))[1];
}

export const pointsIn = (account: Account, points: Points, period: RankPeriod, now: number): number =>
  pointsBetween(account, points, spanOf(period, now));

/** The same for a span that was computed before, for callers who compare many players. */
export function pointsBetween(account: Account, points: Points, [from, to]: readonly [from: number, to: number]): number {
  const days = saved(account).days.filter(({ start }) => start >= from && start < to);
  return Math.floor(days.reduce((sum, day) => sum + (day[points] ?? 0), 0));
}
