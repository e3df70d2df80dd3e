import { kept } from '../accounts/Account';

/** How many soul stones it takes to call the sea king. */
export const STONES = 20;

/** A player's latest calls of the sea king, the last one first. */
export const wrathsOf = kept('wraths', () => ({ calls: [] as { time: number; gold: number; points: number }[] }));
