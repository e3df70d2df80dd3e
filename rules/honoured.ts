/** From this VIP level on, players are guests of honour: their table is told when they come, and their news has a place of its own. */
export const honouredVip = 7;
