import type { TextKey } from '#cache/names';

/** The gold for players who buy both packs on one day. */
export const BOTH_PACKS = 2_000_000;

/** The names of the chests for the most successful hunter of a day, from the smallest to the largest. */
export const chestNames = ['tip_397', 'tip_398', 'tip_399', 'tip_400'] as const satisfies readonly TextKey[];
