/** What the second track is sold as. */
export const SUPREME = 8389;

/** The lists of deeds: those of the day, caught fish, and golden ones. */
export const deedLists = { day: 1, fish: 2, gold: 3 } as const;
/** Asks the server for the latest draws in the list's place. */
export const DRAWS = 4;
