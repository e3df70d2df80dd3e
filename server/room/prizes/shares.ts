import type { Dice } from '../Dice';

/** Rounds to two digits, followed by zeros. */
export function roundly(value: number): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(value)) - 1);
  return Math.max(1, Math.round(value / unit) * unit);
}

/** Divides the score into so many random amounts. All but the last are round numbers. */
export function sharesOf(score: number, count: number, dice: Dice): number[] {
  const weights = Array.from({ length: count }, () => dice.between([0.4, 1.4]));
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  const round = weights.slice(1).map((weight) => roundly(Math.floor((score * weight) / all)));
  return [...round, score - round.reduce((sum, share) => sum + share, 0)];
}

export function shuffled<Item>(items: readonly Item[], dice: Dice): Item[] {
  const left = [...items];
  return items.flatMap(() => left.splice(Math.floor(dice.random() * left.length), 1));
}
