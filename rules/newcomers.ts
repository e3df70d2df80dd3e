/** So long is a player a newcomer, from the day of the registration on. */
export const newcomersDays = 7;
