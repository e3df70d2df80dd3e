/** The family of offers that hammers are: one for each VIP level, which tells the most that the bank can hold there. */
export const HAMMER = 29;

/** With less than this part of the most in it the bank isn't opened. */
export const LEAST = 0.01;
