import type { Win } from '../wins/Shows';

/** The number of fields on each ring, from the outer ring to the inner one. */
export const fieldsOf = [5, 4, 4, 4] as const;

interface Rings {
  /** The value on which each ring stops. Their product is the win. */
  stops: readonly number[];
  /** The values of all fields, ring by ring. */
  values: readonly (readonly number[])[];
}

const told = fieldsOf.reduce<number>((sum, count) => sum + count, fieldsOf.length);

/**
 * Reads the rings from a catch, which contains the stops first and then all fields. If the fields are missing, the first ring shows the
 * whole score.
 */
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
