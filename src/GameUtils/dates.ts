import { clock } from '#engine/time/Clock';
import { GlobalTimer } from './GlobalTimer';
import { two } from './numbers';

// Dates are in the server's time zone, so that they agree with the hours that texts name.

/** The device's time in whole seconds. */
export function time(): number {
  return Math.floor(clock.now() / 1000);
}

/**
 * Formats a time. In the pattern, Y, m, d, H, i and s stand for the year, month, day, hour, minute and second. All except the year get two
 * digits. A time of 0 means now.
 */
export function dataFormat(ms: number, pattern: string): string {
  const values = parts(ms || clock.now());
  return pattern.replace(/[YmdHis]/g, (letter) => two(values[letter as keyof typeof values]));
}

export function dataFormat2(seconds: number, pattern: string): string {
  return dataFormat(seconds * 1000, pattern);
}

/** 2024-03-05 */
export function fmtSecToDate(ms: number, separator = '-'): string {
  const { Y, m, d } = parts(ms);
  return [Y, two(m), two(d)].join(separator);
}

/** 2024.03.05 */
export function timeStampToYYMMDD(seconds: number): string {
  return fmtSecToDate(seconds * 1000, '.');
}

/** 2024-03-5 9:7:0 */
export function fmtSecToTime(ms: number): string {
  const { Y, m, d, H, i, s } = parts(ms);
  return `${Y}-${two(m)}-${d} ${H}:${i}:${s}`;
}

/** 2024-3-5-09:07 */
export function fmtSecToDateNew(seconds: number): string {
  const { Y, m, d, H, i } = parts(seconds * 1000);
  return `${Y}-${m}-${d}-${two(H)}:${two(i)}`;
}

/** 3-5 9:7 */
export function fmtSecToTimeMDHM(seconds: number): string {
  const { m, d, H, i } = parts(seconds * 1000);
  return `${m}-${d} ${H}:${i}`;
}

/** 9:7 */
export function fmtStampToHHMM(seconds: number): string {
  const { H, i } = parts(seconds * 1000);
  return `${H}:${i}`;
}

/** When contests begin, in seconds. `starts` computes it from a local time, as in `rules/contests.ts`. */
export function contestStarts(starts: (now: number) => number[]): number[] {
  return starts(GlobalTimer.dateAt().getTime()).map((start) => GlobalTimer.momentOf(start * 1000) / 1000);
}

/** The start of today on the device's clock, in milliseconds. */
export function getTodayTimeStamp(): number {
  return new Date(clock.now()).setHours(0, 0, 0, 0);
}

/** The whole seconds until tomorrow on the device's clock. */
export function getTodayLastTime(): number {
  const now = clock.now();
  return Math.floor((new Date(now).setHours(24, 0, 0, 0) - now) / 1000);
}

/** The milliseconds until tomorrow on the server's clock. */
export function getSerVerLastTime(): number {
  return GlobalTimer.getMidnight() - GlobalTimer.getServerTimer();
}

function parts(ms: number) {
  const date = GlobalTimer.dateAt(ms);
  return {
    Y: date.getFullYear(),
    m: date.getMonth() + 1,
    d: date.getDate(),
    H: date.getHours(),
    i: date.getMinutes(),
    s: date.getSeconds(),
  };
}
