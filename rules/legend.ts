/** The family of `CfgPreferential` with the two passes of the sea king's tasks, the gold one first. */
export const LEGEND_PASSES = 35;
