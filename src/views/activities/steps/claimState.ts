import type { ClaimState } from '#common/forms/ClaimRow';

const states: readonly ClaimState[] = ['wait', 'claim', 'done'];

/** How a step stands by what the server calls it: 0 not reached, 1 claimable, 2 claimed. */
export const claimState = (state = 0): ClaimState => states[state] ?? 'wait';
