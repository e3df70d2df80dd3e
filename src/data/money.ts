// Money among items, by its numbers.

export const gold = 0;
export const diamonds = 1;
/** Lottery tickets. */
export const tickets = 2;
/** Of the time temple. */
export const jade = 10005;
