import { i18nMgr } from '#i18n/i18nMgr';
import { time } from './dates';
import { two } from './numbers';

// All functions take seconds. Negative values count as 0.

/** 62:05. The minutes can exceed 59. */
export function fmtSecToMMSS(seconds: number): string {
  const { whole, c } = split(seconds);
  return `${two(Math.floor(whole / 60))}:${two(c)}`;
}

/** 25:01:01. The hours can exceed 23. */
export function fmtSecToHHMMSS(seconds: number): string {
  const { whole, m, c } = split(seconds);
  return `${two(Math.floor(whole / 3600))}:${two(m)}:${two(c)}`;
}

/** Days and hours, or minutes and seconds if less than an hour is left. */
export function fmtSecToLnDH(seconds: number, preferMinutes = false): string {
  const { whole, d, h, m, c } = split(seconds);
  const inMinutes = whole === 0 ? preferMinutes : whole < 3600;
  return inMinutes ? text('common_15', m, c) : text('common_20', d, h);
}

/** Days, hours and minutes. The days are left out if they are 0. */
export function fmtSecToLnDHM(seconds: number): string {
  const { d, h, m } = split(seconds);
  return d > 0 ? text('common_18', d, h, m) : text('common_19', h, m);
}

/** Days, hours, minutes and seconds. All except the days have two digits. Leading units that are 0 are left out. */
export function fmtSecToLnDHHMMSSnew(seconds: number): string {
  const { d, h, m, c } = split(seconds);
  if (d > 0) return text('common_13', d, two(h), two(m), two(c));
  return h > 0 ? text('common_14', two(h), two(m), two(c)) : text('common_15', two(m), two(c));
}

/** The hours without the days, or the minutes if there are no hours. */
export function fmtSecToLnH(seconds: number): string {
  const { h, m } = split(seconds);
  return h > 0 ? text('common_24', h) : text('common_25', m);
}

/** A single unit for small places: 7d, 36h, 30min. */
export function fmtSecToLnShort(seconds: number): string {
  const { whole, d, h } = split(seconds);
  if (d > 0 && (d > 1 || h === 0)) return text('common_22', d);
  return whole >= 3600 ? text('common_24', Math.floor(whole / 3600)) : text('common_25', Math.floor(whole / 60));
}

/**
 * How long ago a moment was, in days and hours, or in hours and minutes. If the moment is from the server, pass the server's time as `now`.
 */
export function fmtSecToLnDHMNew(stamp: number, now = time()): string {
  const { d, h, m } = split(now - stamp);
  return d > 0 ? text('common_16', d, h) : text('common_17', h, m);
}

/** Days with a fraction, made of whole hours, such as 1.5Day. */
export function fmtSecToLnD(seconds: number): string {
  return Math.floor(split(seconds).whole / 3600) / 24 + text('common_29');
}

function split(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds));
  return {
    whole,
    d: Math.floor(whole / 86400),
    h: Math.floor(whole / 3600) % 24,
    m: Math.floor(whole / 60) % 60,
    c: whole % 60,
  };
}

function text(key: string, ...params: (string | number)[]): string {
  return i18nMgr._getLabel(key, params);
}
