import { MathUtil } from '#GameUtils/MathUtil';

/** What each dish adds to the marshal's multiple, from a bun to a melon. */
export const morsels = [10, 30, 100, 300, 500] as const;
const smallest = morsels[0];
/** The greatest number of dishes. More would take too long to serve. */
const most = 17;

/** Divides a multiple into dishes and returns their numbers, starting at 1. The small ones come first, and some greater ones at the end. */
export function getRandomResut(times: number, random = MathUtil.random): number[] {
  let small = Math.ceil(times / smallest);
  const great: number[] = [];
  while (small + great.length > most) {
    const drawn = random(1, morsels.length - 1);
    const fits = (morsels[drawn] ?? 0) / smallest <= small;
    // A bowl of rice is the smallest dish that replaces several buns.
    const morsel = fits ? drawn : 1;
    const takes = (morsels[morsel] ?? 0) / smallest;
    if (takes > small) break;
    small -= takes;
    great.push(morsel + 1);
  }
  return [...Array.from({ length: small }, () => 1), ...great];
}
