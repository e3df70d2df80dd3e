/** The family of offers for the hunt of the black tortoise. */
export const TORTOISE_PACKS = 69;

/** Gold for who buys both of them on one day. */
export const BOTH_PACKS = 2_000_000;
