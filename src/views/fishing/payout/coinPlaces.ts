import type { Point } from '#engine/Matrix';
import { MathUtil } from '#GameUtils/MathUtil';

/** How coins stand over a fish: columns and rows, their distance, how far they scatter upwards. */
const sea = { perRow: 5, step: 30, spread: 20 };
const temple = { perRow: 10, step: 60, spread: 15 };
/** Over the number, from where that stands. */
const rise = 40;

export interface CoinPlace extends Point {
  /** Seconds before it leaps. */
  delay: number;
  /** Row and column, counted from 1, added up: the higher, the later it flies. */
  index: number;
}

/** Places for the coins of a catch, seen from the number over the fish: one row, or two when one doesn't hold them. */
export function coinPlaces(count: number, isTemple: boolean, random = MathUtil.random): CoinPlace[] {
  const { perRow, step, spread } = isTemple ? temple : sea;
  const columns = Math.min(count, perRow);
  return Array.from({ length: Math.min(count, perRow * 2) }, (_, i) => {
    const column = i % perRow;
    return {
      x: random(0, step * column) - (step * columns) / 2,
      y: rise + random(0, 30 + spread),
      delay: 0.1 * i,
      index: Math.floor(i / perRow) + column + 2,
    };
  });
}
