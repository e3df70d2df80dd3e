import { MathUtil } from './MathUtil';

/** Groups the digits by three: 1,234,567 */
export function fullNumber(value: number | string, separator = ','): string {
  // Digits after a decimal point aren't grouped.
  return String(value).replace(/\.\d+|\d{4,}/g, (run) => (run[0] === '.' ? run : run.replace(/\B(?=(\d{3})+$)/g, separator)));
}

const units = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/**
 * A short form of at most five characters, for small places: 1980, 5K, 12.5K, 12345, 1.23M. From 100,000 on, it has three digits. It is
 * never rounded up.
 */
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

/** For small places where players watch a number change: all digits below a billion, then millions, such as 1,234.56M. */
export function watchedNumber(value: number): string {
  return value < 1e9 ? fullNumber(value) : `${fullNumber((Math.floor(value / 1e4) / 100).toFixed(2))}M`;
}

/** Adds a leading 0 to numbers below 10. */
export function two(value: number): string {
  return String(value).padStart(2, '0');
}

/** Returns the digit at a place, counted from 1 on the left. Returns 0 if the number is shorter. */
export function tonumber(value: number, place: number): number {
  return value > 10 ** (place - 1) ? Number(String(value)[place - 1]) : 0;
}

/**
 * With two numbers: a random integer between them, both included. With one: a random integer from 0 to below it. Without any: a random
 * fraction. A 0 counts as a missing number.
 */
export function random(a = 0, b = 0): number {
  if (!a) return Math.random();
  return b ? MathUtil.random(a, b) : MathUtil.random(0, a - 1);
}

/** The number of digits of an integer. Returns -1 for fractions and negative numbers. */
export function DightNum(value: number): number {
  return Number.isInteger(value) && value >= 0 ? String(value).length : -1;
}

/** Adds leading zeros to an integer until it has `width` digits: 007. Returns -1 for fractions and negative numbers. */
export function AddZeroFrontNum(width: number, value: number): string | -1 {
  return DightNum(value) < 0 ? -1 : String(value).padStart(width, '0');
}

/** Splits `Times` into n parts. All are multiples of ten except the last one, which gets the rest. */
export function randomYaoNumber({ Times }: { Times: number }, n: number): number[] {
  const part = Math.floor(Math.floor(Times / n) / 10) * 10;
  return Array.from({ length: n }, (_, i) => (i < n - 1 ? part : Times - part * (n - 1)));
}

// These formats are used by tables, and by channels' pages and shells outside of this repository. The game itself uses the functions at the
// top.

/** From 100,000 on, whole thousands: 100K. */
export function converToZhCNStrWithPoint(value: number): number | string {
  return value >= 100_000 ? thousands(value) : value;
}

/** Like `converToZhCNStrWithPoint`, but always returns a text. */
export function converToBigZhCNStr(value: number): string {
  return String(converToZhCNStrWithPoint(value));
}

/** From 10,000 on, whole thousands. A text is returned unchanged. */
export function converToZhCNStr<T extends string | number>(value: T): T | string {
  return typeof value === 'number' && value >= 10_000 ? thousands(value) : value;
}

/** From `step` on, a multiple of it with one decimal. */
export function converWithPointAndStep(step: number, value: number): number | string {
  return value >= step ? `${Math.round((value / step) * 10) / 10}K` : value;
}

/** From a hundred million on, multiples of that (亿) with one decimal, never rounded up. */
export function convertToBigStrWithDot(value: number): string {
  if (value < 0) return `-${convertToBigStrWithDot(-value)}`;
  return value >= 100_000_000 ? `${Math.floor(value / 10_000_000) / 10}亿` : converToBigZhCNStr(value);
}

/** 1.2M, 1.5K, 999. It has up to `digits` decimals and is never rounded up. */
export function formatNumShow(value: number, digits = 1): string {
  const [unit, suffix] = value >= 1_000_000 ? [1_000_000, 'M'] : value >= 1000 ? [1000, 'K'] : [1, ''];
  // Calculates with integers, because 2.01 * 1000 is slightly less than 2010.
  const thousandths = Math.floor((value * 1000) / unit);
  const step = digits === 0 ? 1 : 10 ** Math.max(0, 3 - digits);
  return `${(Math.floor(thousandths / step) * step) / 1000}${suffix}`;
}

function thousands(value: number): string {
  return `${Math.floor(value / 1000)}K`;
}
