/** Kinds that a bomb head can be thrown at. */
export const bombTargets: readonly number[] = [17, 18, 21, 23, 31, 32, 33];
