export const MathUtil = {
  /** Returns a random integer from min to max, both included. */
  random(min: number, max: number): number {
    return Math.min(max, min + Math.floor(Math.random() * (max - min + 1)));
  },
};
