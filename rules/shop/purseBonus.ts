/** By how many percent players get more vouchers with the purse app, while the week's payments bring awards. */
export const purseBonus = 10;
