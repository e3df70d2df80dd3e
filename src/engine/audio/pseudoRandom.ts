/**
 * Returns a function for numbers from −1 to 1 that look random. They are the same for the same seed, so that a recipe always sounds the
 * same.
 */
export function pseudoRandom(seed: number): () => number {
  let state = Math.imul(seed, 2654435761) | 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return state / 2 ** 31;
  };
}
