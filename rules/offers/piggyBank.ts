/** The bank can't be opened while it holds less than this part of its limit. */
export const LEAST = 0.01;
