import { pigMultiples } from '#rules/room/reels';
import type { Dice } from '../Dice';

/** The symbol of the god of wealth. */
const WEALTH = 1;
const REELS = 3;
/** The reels bring at least this part of the pig's worth, if any combination does. */
const PART = 0.5;

interface Reels {
  /** The symbols, as one digit for each reel. */
  symbols: number;
  /** What these symbols bring, in bullets. */
  worth: number;
}

const numberOf = (symbols: readonly number[]) => Number(symbols.join(''));

/** All combinations of three symbols. Three of the same bring twice as much. */
const all: readonly Reels[] = pigMultiples.flatMap((a, i) =>
  pigMultiples.flatMap((b, j) =>
    pigMultiples.map((c, k) => ({ symbols: numberOf([i + 2, j + 2, k + 2]), worth: (a + b + c) * (i === j && j === k ? 2 : 1) })),
  ),
);

/** Draws what the reels show for a golden pig that is worth so many bullets. */
export function pigReels(worth: number, dice: Dice): Reels {
  const fit = all.filter((one) => one.worth <= worth);
  return dice.pick(fit.filter((one) => one.worth >= worth * PART)) ?? dice.pick(fit) ?? { symbols: 234, worth: 0 };
}

/** Draws the reels for a share of the pool: the greater it is, the more gods of wealth they show. */
export function wealthReels(percent: number, dice: Dice): number {
  const gods = percent >= 60 ? 3 : percent >= 20 ? 2 : 1;
  const first = Math.floor(dice.random() * (REELS - gods + 1));
  return numberOf(
    Array.from({ length: REELS }, (_, i) =>
      i >= first && i < first + gods ? WEALTH : 2 + Math.floor(dice.random() * pigMultiples.length),
    ),
  );
}
