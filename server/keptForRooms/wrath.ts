import { kept } from '../accounts/Account';

/** Soul stones that it takes to call the sea king. */
export const STONES = 20;

/** The latest calls of a player, the last one first. */
export const wrathsOf = kept('wraths', () => ({ calls: [] as { time: number; gold: number; points: number }[] }));
