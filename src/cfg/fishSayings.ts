/** Something that a fish may say. */
export interface FishSaying {
  id: number;
  /** Who says it, as in `CfgFish`: 1 small, 2 middling, 3 great fish; each further number one kind alone. */
  type: number;
  /** Text key. */
  msgtips: string;
}

/** Of each type: the first and the last id. */
const ranges: readonly (readonly [type: number, first: number, last: number])[] = [
  [1, 1, 20],
  [2, 21, 34],
  [3, 35, 44],
  [4, 45, 45],
  [5, 46, 46],
  [6, 47, 47],
  [7, 48, 48],
  [8, 49, 49],
  [9, 50, 50],
  [1, 51, 54],
];

/** By their ids. */
export const fishSayings: Readonly<Record<number, FishSaying>> = Object.fromEntries(
  ranges.flatMap(([type, first, last]) =>
    Array.from({ length: last - first + 1 }, (_, i) => {
      const id = first + i;
      return [id, { id, type, msgtips: `CfgMsgnTIPS${1000 + id}` }] as const;
    }),
  ),
);
