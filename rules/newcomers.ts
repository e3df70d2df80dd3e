/** So long is a player a newcomer, from the day of the registration on. */
export const newcomersDays = 7;

/** The family of offers for them. */
export const NEWCOMERS_PACKS = 26;
