import type { Win } from '../wins/Shows';

/** Of the table's rings, from the outside in. */
export const fieldsOf = [5, 4, 4, 4] as const;

interface Rings {
  /** The value that each ring stops on; multiplied, they are what was won. */
  stops: readonly number[];
  /** What stands on their fields. */
  values: readonly (readonly number[])[];
}

const told = fieldsOf.reduce<number>((sum, count) => sum + count, fieldsOf.length);

/** A catch tells first the stops and then all fields. One that doesn't has won its whole score on the first ring. */
export function readRings({ params, score }: Pick<Win, 'params' | 'score'>): Rings {
  const stops = params.slice(0, fieldsOf.length);
  if (params.length < told) {
    return { stops: [score, 1, 1, 1], values: fieldsOf.map((count, ring) => Array(count).fill(ring === 0 ? score : 1)) };
  }
  let from = fieldsOf.length;
  const values = fieldsOf.map((count) => {
    from += count;
    return params.slice(from - count, from);
  });
  return { stops, values };
}
