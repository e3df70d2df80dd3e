/** A key of the texts, or a text that stands for itself. */
export type TextKey = string;

/** An item and how many of it. */
export type ItemCount = [id: number, count: number];

/** Where a tap leads: the kind of jump and its target. */
export type Jump = [type: number, target: number];
