/** The highest multiple that players unlock. The table has one more. */
export const TOP_MULTIPLE = 300_000;
