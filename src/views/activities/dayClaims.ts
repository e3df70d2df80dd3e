import { byState, type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import { awardsOfStep } from '#data/activityLadder';
import type { AwardStep } from '#rules/activities/awards';

/** Converts an activity's steps of one day each, with the server's states for them. A day's number is its id. */
export const dayClaims = (steps: readonly AwardStep[], states: readonly { readonly State?: number }[]): ClaimWithId[] =>
  steps
    .map((step, i) => ({ id: step.Value, text: step.AwardName ?? '', awards: awardsOfStep(step), state: claimState(states[i]?.State) }))
    .sort(byState);
