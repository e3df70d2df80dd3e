/** The goods' number of the second track. */
export const SUPREME = 8389;

/** The lists of achievements: daily ones, caught fish, and golden fish. */
export const deedLists = { day: 1, fish: 2, gold: 3 } as const;
/** A number that requests the latest draws instead of one of these lists. */
export const DRAWS = 4;
