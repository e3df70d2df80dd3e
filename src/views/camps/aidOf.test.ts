/*
 * Checks that the slider's points are rounded to tens, the minimum of 50 or everything.
 */
import { expect, it } from 'vitest';
import { aidOf } from './aidOf';

it.each([
  [0.57, 100, 50],
  [0.63, 100, 60],
  [0.9, 100, 90],
  [0.91, 100, 100],
  [0, 55, 50],
  [1, 55, 55],
  [0.5, 30, 10],
])('with the slider at %d, a player with %d points gives %d', (progress, count, aid) => {
  expect(aidOf(progress, count)).toBe(aid);
});
