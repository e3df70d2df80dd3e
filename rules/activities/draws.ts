/** How many mallets each of the golden eggs costs. */
export const eggs: readonly number[] = [1, 3, 10];
