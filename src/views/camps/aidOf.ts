import { AID_STEP, LEAST_AID } from '#rules/camps';

/** The points for a position of the slider: whole steps, and never too few. If less than a step would be left, it is all points. */
export function aidOf(progress: number, count: number): number {
  // Without this addition, rounding errors could turn 63 points into 62.
  const chosen = Math.floor(progress * count + 1e-6);
  if (chosen < LEAST_AID && count >= LEAST_AID) return LEAST_AID;
  if (chosen < AID_STEP && chosen !== 0) return AID_STEP;
  if (chosen > count - AID_STEP) return count;
  return chosen - (chosen % AID_STEP);
}
