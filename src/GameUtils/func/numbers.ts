import { MathUtil } from '../MathUtil';
import { Utils } from '../Utils';

/** The common form for scores and counts: in thousands from 100K on. */
export function converToBigZhCNStr(value: number): string {
  return value >= 100_000 ? thousands(value) : String(value);
}

/** In thousands from 10K on. A text stays as it is. */
export function converToZhCNStr<T extends string | number>(value: T): T | string {
  return typeof value === 'number' && value >= 10_000 ? thousands(value) : value;
}

/** As `converToBigZhCNStr`, but a smaller number stays a number. */
export function converToZhCNStrWithPoint(value: number): number | string {
  return value >= 100_000 ? thousands(value) : value;
}

/** From `step` on as a multiple of it, with one decimal. */
export function converWithPointAndStep(step: number, value: number): number | string {
  return value >= step ? `${Math.round((value / step) * 10) / 10}K` : value;
}

/** From 1亿 (a hundred million) on in 亿 with one decimal, cut and never rounded up. */
export function convertToBigStrWithDot(value: number): string {
  const size = Math.abs(value);
  const shown = size >= 100_000_000 ? `${Math.floor(size / 10_000_000) / 10}亿` : converToZhCNStrWithPoint(size);
  return value < 0 ? `-${shown}` : String(shown);
}

/** 1,234,567.5 */
export function formatnumberthousands(value: number): string {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = Utils.formatNumberJoinSymbol(whole, ',');
  return fraction === undefined ? grouped : `${grouped}.${fraction}`;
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

function thousands(value: number): string {
  return `${Math.floor(value / 1000)}K`;
}
