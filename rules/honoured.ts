/** From this VIP level on a player is a guest of honour: the table looks up when one comes, and their news ride on a lamp. */
export const honouredVip = 7;
