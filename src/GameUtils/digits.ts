import { padStart } from './richText';

/** How many digits a whole number has; -1 for any other, and below 0. */
export function DightNum(value: number): number {
  return Number.isInteger(value) && value >= 0 ? String(value).length : -1;
}

/** A whole number with as many digits at least: 007. Any other number gives -1. */
export function AddZeroFrontNum(width: number, value: number): string | -1 {
  return DightNum(value) < 0 ? -1 : padStart(value, width, '0');
}

/** Splits `Times` into n parts: tens, and the rest in the last one. */
export function randomYaoNumber({ Times }: { Times: number }, n: number): number[] {
  const part = Math.floor(Math.floor(Times / n) / 10) * 10;
  return Array.from({ length: n }, (_, i) => (i < n - 1 ? part : Times - part * (n - 1)));
}
