/** The draws, by their numbers in messages and in the table. */
export const Draw = { daily: 1, freeDice: 2, dice: 3, freeWheel: 4, wheel: 5 } as const;
export type Draw = (typeof Draw)[keyof typeof Draw];

/** The goods as which paid draws are sold. */
export const goodsOf = { [Draw.dice]: 9022, [Draw.wheel]: 9023 } as const;

/** How many daily sums it takes to get the free dice, and on how many days a player must claim one to get the free wheel. */
export const [timesForDice, daysForWheel] = [5, 4];

/** What a draw brings, if the player's VIP level and artifacts raise it by so many percent. */
export const raisedSum = (sum: number, multiple: number, percent: number): number => Math.round((sum * (100 + percent) * multiple) / 100);
