// How far something is, by the numbers that answers have for it. Each list of rewards counts in one of the first four ways.

export const rewardStates = { ahead: 0, claimable: 1, claimed: 2 } as const;
export const taskStates = { closed: 0, claimable: 1, running: 2, claimed: 3 } as const;
/** Of the season. */
export const seasonStates = { ahead: 0, claimed: 1, claimable: 2 } as const;
/** Of the voyage, the lovers' trial and the days of fate. */
export const voyageStates = { claimable: 0, ahead: 1, claimed: 2, missed: 3 } as const;
/** Of what recharges bring at the carnival, the packs among it. */
export const rebateStates = { ahead: 1, claimable: 2, claimed: 3 } as const;
/** Of a share in fate's pool. */
export const shareStates = { none: 0, open: 1, shared: 2 } as const;

/** Of packs that are sold one after the other. */
export const packStates = { locked: 0, onSale: 1, sold: 2 } as const;
export const mailStates = { unread: 0, read: 1, claimed: 2 } as const;
