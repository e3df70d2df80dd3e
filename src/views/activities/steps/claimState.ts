import type { ClaimState } from '#common/forms/ClaimRow';

const states: readonly ClaimState[] = ['wait', 'claim', 'done'];

/** How a step stands by what the server calls it: 0 not reached, 1 claimable, 2 claimed. */
export const claimState = (state = 0): ClaimState => states[state] ?? 'wait';

/** What the player is told by the code of a refused claim. */
export const claimRefusals: Readonly<Record<number, string>> = { 1: 'tip_140', 2: 'tip_141', 3: 'game_283' };
