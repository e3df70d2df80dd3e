import type { ResponseOf } from '#proto/messages';

/** States of a fund's step, as the server tells them. */
export const StepState = { claimable: 0, locked: 1, claimed: 2 } as const;

/** A step of a fund that the player has bought waits to be claimed. */
export const hasFundStep = ({ Info }: ResponseOf<'GrowthfundInfoResp'>): boolean =>
  Info.some(({ Status }) => Status.includes(StepState.claimable));
