import type { Point } from '#engine/Matrix';
import { MathUtil } from '#GameUtils/MathUtil';

/** How coins are arranged above a fish: the coins in a row, the distance between columns, and how far they scatter upwards. */
const sea = { perRow: 5, step: 30, spread: 20 };
const temple = { perRow: 10, step: 60, spread: 15 };
/** The height of the coins above the number. */
const rise = 40;

export interface CoinPlace extends Point {
  /** Seconds before the coin leaps. */
  delay: number;
  /** The coin's row and column added up, both counted from 1. Coins with a higher index fly later. */
  index: number;
}

/** The places for the coins of a catch, relative to the number above the fish. There are at most two rows. */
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
