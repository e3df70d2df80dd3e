import { pigMultiples } from '#rules/room/reels';
import type { Dice } from '../Dice';

/** The god of wealth. */
const WEALTH = 1;
const REELS = 3;
/** The reels show at least this part of what the pig was worth, if they can. */
const PART = 0.5;

interface Reels {
  /** A digit for each reel. */
  symbols: number;
  /** What they bring, in bullets. */
  worth: number;
}

const numberOf = (symbols: readonly number[]) => Number(symbols.join(''));

/** All that three of them can show. Three of a kind bring twice as much. */
const all: readonly Reels[] = pigMultiples.flatMap((a, i) =>
  pigMultiples.flatMap((b, j) =>
    pigMultiples.map((c, k) => ({ symbols: numberOf([i + 2, j + 2, k + 2]), worth: (a + b + c) * (i === j && j === k ? 2 : 1) })),
  ),
);

/** What the reels of a golden pig show that was worth so much. */
export function pigReels(worth: number, dice: Dice): Reels {
  const fit = all.filter((one) => one.worth <= worth);
  return dice.pick(fit.filter((one) => one.worth >= worth * PART)) ?? dice.pick(fit) ?? { symbols: 234, worth: 0 };
}

/** Gods of wealth bring a share of the pool: the more of them, the greater. */
export function wealthReels(percent: number, dice: Dice): number {
  const gods = percent >= 60 ? 3 : percent >= 20 ? 2 : 1;
  const first = Math.floor(dice.random() * (REELS - gods + 1));
  return numberOf(
    Array.from({ length: REELS }, (_, i) =>
      i >= first && i < first + gods ? WEALTH : 2 + Math.floor(dice.random() * pigMultiples.length),
    ),
  );
}
