/** The draws, as messages and the table number them. */
export const Draw = { daily: 1, freeDice: 2, dice: 3, freeWheel: 4, wheel: 5 } as const;
export type Draw = (typeof Draw)[keyof typeof Draw];

/** What a paid draw is sold as. */
export const goodsOf = { [Draw.dice]: 9022, [Draw.wheel]: 9023 } as const;

/** Daily sums until the free dice, and days with one until the free wheel. */
export const [timesForDice, daysForWheel] = [5, 4];

/** What a draw brings to whom VIP level and artifacts add so many per cent. */
export const raisedSum = (sum: number, multiple: number, percent: number): number => Math.round((sum * (100 + percent) * multiple) / 100);
