/** What each golden egg takes of mallets. */
export const eggs: readonly number[] = [1, 3, 10];
