// The numbers that answers use for states. Each list of rewards uses one of these sets.

export const rewardStates = { ahead: 0, claimable: 1, claimed: 2 } as const;
export const taskStates = { closed: 0, claimable: 1, running: 2, claimed: 3 } as const;
/** For the season. */
export const seasonStates = { ahead: 0, claimed: 1, claimable: 2 } as const;
/** For the voyage, the lovers' trial and the days of fate. */
export const voyageStates = { claimable: 0, ahead: 1, claimed: 2, missed: 3 } as const;
/** For the carnival's awards and packs that recharges unlock. */
export const rebateStates = { ahead: 1, claimable: 2, claimed: 3 } as const;
/** For a player's share in the pool of fate. */
export const shareStates = { none: 0, open: 1, shared: 2 } as const;

/** For packs that are sold one after another. */
export const packStates = { locked: 0, onSale: 1, sold: 2 } as const;
export const mailStates = { unread: 0, read: 1, claimed: 2 } as const;
