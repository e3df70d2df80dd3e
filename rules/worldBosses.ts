/** Gold for who buys both of them on one day. */
export const BOTH_PACKS = 2_000_000;
