import type { AwardItem } from '#rules/AwardItem';
import type { AwardStep } from '#rules/activities/awards';
import { ActivityData } from './ActivityData';

/** A step of an activity. Its reward can be claimed once. */
export interface LadderStep {
  /** The step's number on the server. */
  id: number;
  need: number;
  awards: AwardItem[];
  state: 'claim' | 'go' | 'done';
}

/** The activity whose steps the server counts from 1. For all others it counts from 0. */
const weekCharge = 3063;

/** The awards of a step, in the form that pages show. */
export const awardsOfStep = (step?: Pick<AwardStep, 'Award'>): AwardItem[] =>
  (step?.Award ?? []).map(([ID, Counts, Expire = 0, Light = 0]) => ({ ID, Counts, Expire, Light }));

/** The steps of an activity and their states, for the player's progress `value`. */
export function ladderOf(activity: number, value = 0, claimed: readonly number[] = []): LadderStep[] {
  const first = activity === weekCharge ? 1 : 0;
  return ActivityData.getActiveList(activity).map((step, i) => {
    const { Value } = step;
    const state = claimed.includes(first + i) ? 'done' : value >= Value ? 'claim' : 'go';
    return { id: first + i, need: Value, awards: awardsOfStep(step), state };
  });
}
