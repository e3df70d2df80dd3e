import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import { daysBetween, monday } from '../../days';

/** How many seasons the tables have. After the last one, the first one comes again. */
const SEASONS = 7;
const WEEK = 7;
const WEEKS = 6;

/** Creates a player's record of a season. */
export const newSeason = (start = 0, number = 0) => ({
  /** Seconds on the server's clock. */
  start,
  number,
  /** The experience for levels, and the points that packs bring. */
  experience: 0,
  points: 0,
  /** Which passes were bought, and how many packs of levels. */
  supreme: false,
  deluxe: false,
  packs: 0,
  /** Up to which level the free rewards were claimed, and those of the pass. */
  gotFree: 0,
  gotPaid: 0,
  /** The claimed steps of the two pools that packs fill: by the number of packs, and by points. */
  gotPacks: [] as number[],
  gotPoints: [] as number[],
  /** How many points were spent in the store, and how often each of its goods was taken. */
  spent: 0,
  had: {} as Record<number, number>,
  /** What was counted for the challenges of each group, the claimed challenges, and the last day that was counted. */
  done: {} as Record<string, number>,
  paid: [] as number[],
  day: 0,
});
export type Season = ReturnType<typeof newSeason>;

/** The current season, with its week and its day in that week, both counted from 1. */
export function seasonNow(clock: Clock) {
  const { start, end } = calendarOf(clock).latest('season') ?? { start: 0, end: 0 };
  const passed = daysBetween(start * 1000, clock.now());
  const number = (Math.floor(daysBetween(monday(0), start * 1000) / (WEEKS * WEEK)) % SEASONS) + 1;
  return { start, end, number, week: Math.min(WEEKS, Math.floor(passed / WEEK) + 1), day: (passed % WEEK) + 1 };
}
