import type { AwardItem } from '#rules/AwardItem';
import type { AwardStep } from '#rules/activities/awards';
import { ActivityData } from './ActivityData';

/** A step of an activity, which pays once. */
export interface LadderStep {
  /** The number by which the server knows it. */
  id: number;
  need: number;
  awards: AwardItem[];
  state: 'claim' | 'go' | 'done';
}

/** The server counts the steps of this activity from 1, all others from 0. */
const weekCharge = 3063;

/** What a step pays, as pages show it. */
export const awardsOfStep = (step?: Pick<AwardStep, 'Award'>): AwardItem[] =>
  (step?.Award ?? []).map(([ID, Counts, Expire = 0, Light = 0]) => ({ ID, Counts, Expire, Light }));

/** How the steps of an activity stand for a player who has come so far. */
export function ladderOf(activity: number, value = 0, claimed: readonly number[] = []): LadderStep[] {
  const first = activity === weekCharge ? 1 : 0;
  return ActivityData.getActiveList(activity).map((step, i) => {
    const { Value } = step;
    const state = claimed.includes(first + i) ? 'done' : value >= Value ? 'claim' : 'go';
    return { id: first + i, need: Value, awards: awardsOfStep(step), state };
  });
}
