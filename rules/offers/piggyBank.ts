/** With less than this part of the most in it the bank isn't opened. */
export const LEAST = 0.01;
