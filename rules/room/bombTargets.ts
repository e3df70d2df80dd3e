/** The kinds of fish at which a bomb head can be thrown. */
export const bombTargets: readonly number[] = [17, 18, 21, 23, 31, 32, 33];
