import { AID_STEP, LEAST_AID } from '#rules/camps';

/** The points that a slider's place stands for: whole steps, never too few, and all when less than a step would be left. */
export function aidOf(progress: number, count: number): number {
  // A place that stands for 63 points isn't 62.999.
  const chosen = Math.floor(progress * count + 1e-6);
  if (chosen < LEAST_AID && count >= LEAST_AID) return LEAST_AID;
  if (chosen < AID_STEP && chosen !== 0) return AID_STEP;
  if (chosen > count - AID_STEP) return count;
  return chosen - (chosen % AID_STEP);
}
