import type { TextKey } from '../.cache/names';

/** Gold for who buys both of them on one day. */
export const BOTH_PACKS = 2_000_000;

/** The chests for a day's hardest hunt, the least first. */
export const chestNames = ['tip_397', 'tip_398', 'tip_399', 'tip_400'] as const satisfies readonly TextKey[];
