/** For how many days a player counts as a newcomer, beginning with the day of the registration. */
export const newcomersDays = 7;
/** Players who have reached this cannon multiple are no longer newcomers: they have done all tasks of the first rooms. */
export const newcomersUntil = 100;
