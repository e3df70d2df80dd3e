/** The highest multiple that players can unlock. The table contains one more. */
export const TOP_MULTIPLE = 300_000;
