import type { AwardItem } from '#rules/AwardItem';
import { pageRow } from '#rules/activities';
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

/** The awards of a step, in the form that pages show. */
export const awardsOfStep = (step?: Pick<AwardStep, 'Award'>): AwardItem[] =>
  (step?.Award ?? []).map(([ID, Counts, Expire = 0, Light = 0]) => ({ ID, Counts, Expire, Light }));

/** The steps of an activity and their states, for the player's progress `value`. */
export function ladderOf(activity: number, value = 0, claimed: readonly number[] = []): LadderStep[] {
  const first = pageRow(activity)?.firstStep ?? 0;
  return ActivityData.getActiveList(activity).map((step, i) => {
    const { Value } = step;
    const state = claimed.includes(first + i) ? 'done' : value >= Value ? 'claim' : 'go';
    return { id: first + i, need: Value, awards: awardsOfStep(step), state };
  });
}
