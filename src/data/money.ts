// Money among items, by its numbers.

export const gold = 0;
export const diamonds = 1;
/** Fish coupons, which messages call `Lottery`. */
export const tickets = 2;
/** `SMoney`. */
export const vouchers = 3;
/** `YiLingCounts`. */
export const redeemTokens = 4;
/** Of the time temple. */
export const jade = 10005;
