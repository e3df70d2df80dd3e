import type { ResponseOf } from '#proto/messages';

/** The states of a fund's step, as the server numbers them. */
export const StepState = { claimable: 0, locked: 1, claimed: 2 } as const;

/** Whether the player can claim a step of a fund that they have bought. */
export const hasFundStep = ({ Info }: ResponseOf<'GrowthfundInfoResp'>): boolean =>
  Info.some(({ Status }) => Status.includes(StepState.claimable));
