/**
 * By how many percent players get more vouchers if they pay for them with the purse app. This is so only while the week's payments bring
 * awards.
 */
export const purseBonus = 10;
