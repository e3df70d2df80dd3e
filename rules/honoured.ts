/**
 * From this VIP level on, players are guests of honour: the table is told when they come, and messages about them are shown in a place of
 * their own.
 */
export const honouredVip = 7;
