/** So long is a player a newcomer, from the day of the registration on. */
export const newcomersDays = 7;
/** And until the cannon has this multiple: all tasks of the first rooms are done then. */
export const newcomersUntil = 100;
