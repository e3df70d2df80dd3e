/** What the symbols of a golden pig's reels multiply, from the second one on: the first is the god of wealth. */
export const pigMultiples = [20, 30, 50, 80, 100] as const;

/** Shares of the Rock Star's pool in per cent, as they stand on its reel. */
export const poolShares = [1, 5, 10, 20, 30, 40, 50, 60] as const;
