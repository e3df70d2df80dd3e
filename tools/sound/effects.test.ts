/*
 * Checks the rhythm of a spinning wheel by turning its layers into start times and comparing the
 * gaps between neighbouring ticks.
 */
import { expect, it } from 'vitest';
import type { Layer } from '#engine/audio/SoundRecipe';
import { spin } from './effects';

/** Seconds at which the notes of layers begin. */
function times(layers: Layer[]): number[] {
  return layers.flatMap(({ notes = 'x', step = 0.1, at = 0 }) =>
    notes.split(' ').flatMap((token, index) => (token === '.' ? [] : [at + index * step])),
  );
}

it.each([2, 4, 7])('a wheel speeds up, slows down and stands after %d seconds', (seconds) => {
  const pegs = times(spin(seconds));
  const gaps = pegs.slice(1).map((time, index) => time - (pegs[index] ?? 0));
  const shortest = Math.min(...gaps);
  const fastest = gaps.findIndex((gap) => gap < shortest + 0.001);
  // If the first gap were already the shortest, the slice would be empty and its maximum
  // -Infinity, so this also demands speeding up.
  expect(Math.max(...gaps.slice(0, fastest))).toBeCloseTo(gaps[0] ?? 0, 5);
  expect(gaps.at(-1)).toBeGreaterThan(5 * shortest);
  expect(pegs.at(-1)).toBeGreaterThan(0.75 * seconds);
  expect(pegs.at(-1)).toBeLessThanOrEqual(seconds);
});
