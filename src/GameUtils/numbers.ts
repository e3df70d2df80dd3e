import { MathUtil } from './MathUtil';

/** In groups of three digits: 1,234,567 */
export function fullNumber(value: number | string, separator = ','): string {
  // What stands behind a point isn't grouped.
  return String(value).replace(/\.\d+|\d{4,}/g, (run) => (run[0] === '.' ? run : run.replace(/\B(?=(\d{3})+$)/g, separator)));
}

const units = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** For small places, in five characters at most: 1980, 5K, 12.5K, 12345, 1.23M. From 100,000 on it is cut to three digits, and never rounded up. */
export function shortNumber(value: number): string {
  if (value < 0) return `-${shortNumber(-value)}`;
  const plain = String(value);
  const [unit, sign] = units.find(([size]) => value >= size) ?? [1, ''];
  if (unit === 1) return plain;
  const step = unit / 10 ** Math.max(0, 3 - String(Math.floor(value / unit)).length);
  const cut = Math.floor(value / step) * step;
  const short = `${Number((cut / unit).toFixed(2))}${sign}`;
  return value < 100_000 && (cut !== value || short.length > plain.length) ? plain : short;
}

/** For a small place where a player watches it change: whole up to a billion, then in millions, as 1,234.56M. */
export function watchedNumber(value: number): string {
  return value < 1e9 ? fullNumber(value) : `${fullNumber((Math.floor(value / 1e4) / 100).toFixed(2))}M`;
}

/** With a leading 0 below 10. */
export function two(value: number): string {
  return String(value).padStart(2, '0');
}

/** The digit at a place from the left, counted from 1; 0 when the number is shorter. */
export function tonumber(value: number, place: number): number {
  return value > 10 ** (place - 1) ? Number(String(value)[place - 1]) : 0;
}

/** Both bounds: a whole number between them, both included. One: a whole number below it. None: a fraction. A bound of 0 is none. */
export function random(a = 0, b = 0): number {
  if (!a) return Math.random();
  return b ? MathUtil.random(a, b) : MathUtil.random(0, a - 1);
}

/** How many digits a whole number has; -1 for any other, and below 0. */
export function DightNum(value: number): number {
  return Number.isInteger(value) && value >= 0 ? String(value).length : -1;
}

/** A whole number with as many digits at least: 007. Any other number gives -1. */
export function AddZeroFrontNum(width: number, value: number): string | -1 {
  return DightNum(value) < 0 ? -1 : String(value).padStart(width, '0');
}

/** Splits `Times` into n parts: tens, and the rest in the last one. */
export function randomYaoNumber({ Times }: { Times: number }, n: number): number[] {
  const part = Math.floor(Math.floor(Times / n) / 10) * 10;
  return Array.from({ length: n }, (_, i) => (i < n - 1 ? part : Times - part * (n - 1)));
}

// Forms that tables, channels' pages and shells outside know. What is shown here is written by those at the top.

/** From 100,000 on in whole thousands: 100K. */
export function converToZhCNStrWithPoint(value: number): number | string {
  return value >= 100_000 ? thousands(value) : value;
}

/** The same, always as a text. */
export function converToBigZhCNStr(value: number): string {
  return String(converToZhCNStrWithPoint(value));
}

/** In whole thousands from 10,000 on. A text stays as it is. */
export function converToZhCNStr<T extends string | number>(value: T): T | string {
  return typeof value === 'number' && value >= 10_000 ? thousands(value) : value;
}

/** From `step` on as a multiple of it, with one decimal. */
export function converWithPointAndStep(step: number, value: number): number | string {
  return value >= step ? `${Math.round((value / step) * 10) / 10}K` : value;
}

/** From a hundred million on in that unit, 亿, with one decimal that is cut and never rounded up. */
export function convertToBigStrWithDot(value: number): string {
  if (value < 0) return `-${convertToBigStrWithDot(-value)}`;
  return value >= 100_000_000 ? `${Math.floor(value / 10_000_000) / 10}亿` : converToBigZhCNStr(value);
}

/** 1.2M, 1.5K, 999: cut off after so many digits, never rounded up. */
export function formatNumShow(value: number, digits = 1): string {
  const [unit, suffix] = value >= 1_000_000 ? [1_000_000, 'M'] : value >= 1000 ? [1000, 'K'] : [1, ''];
  // Cut in whole numbers, since 2.01 * 1000 falls short of 2010.
  const thousandths = Math.floor((value * 1000) / unit);
  const step = digits === 0 ? 1 : 10 ** Math.max(0, 3 - digits);
  return `${(Math.floor(thousandths / step) * step) / 1000}${suffix}`;
}

function thousands(value: number): string {
  return `${Math.floor(value / 1000)}K`;
}
