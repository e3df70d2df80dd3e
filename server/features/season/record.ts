import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import { daysBetween, monday } from '../../days';

/** The seasons that the tables know. They come round again. */
const SEASONS = 7;
const WEEK = 7;
const WEEKS = 6;

/** A player's season. */
export const newSeason = (start = 0, number = 0) => ({
  /** Seconds on the server's clock. */
  start,
  number,
  /** The second are those of the packs. */
  experience: 0,
  points: 0,
  /** The passes that were bought, and how many packs of levels. */
  supreme: false,
  deluxe: false,
  packs: 0,
  /** The levels up to which the free awards and those of the pass have been claimed. */
  gotFree: 0,
  gotPaid: 0,
  /** Steps of the packs' pool that have been claimed: by packs, and by points. */
  gotPacks: [] as number[],
  gotPoints: [] as number[],
  /** What the store has got, and how often each of its goods was had. */
  spent: 0,
  had: {} as Record<number, number>,
  /** What was counted for the challenges of each group, which of them have paid, and the last day that counted. */
  done: {} as Record<string, number>,
  paid: [] as number[],
  day: 0,
});
export type Season = ReturnType<typeof newSeason>;

/** The season that runs, with its week and day from 1. */
export function seasonNow(clock: Clock) {
  const { start, end } = calendarOf(clock).latest('season') ?? { start: 0, end: 0 };
  const passed = daysBetween(start * 1000, clock.now());
  const number = (Math.floor(daysBetween(monday(0), start * 1000) / (WEEKS * WEEK)) % SEASONS) + 1;
  return { start, end, number, week: Math.min(WEEKS, Math.floor(passed / WEEK) + 1), day: (passed % WEEK) + 1 };
}
