/** What the symbols on a golden pig's reels multiply by, from the second symbol on. The first one is the god of wealth. */
export const pigMultiples = [20, 30, 50, 80, 100] as const;

/** The parts of the Rock Star's pool that can be won, in percent, in the order of its reel. */
export const poolShares = [1, 5, 10, 20, 30, 40, 50, 60] as const;
