import { expect, test } from 'vitest';
import { readRings } from './rings';

const fields = [100, 200, 300, 400, 500, 1, 2, 3, 4, 1, 2, 3, 4, 2, 3, 4, 5];

test.each([
  ['all rings', [300, 2, 3, 5, ...fields], [300, 2, 3, 5]],
  ['the stops alone', [300, 2, 3, 5], [9000, 1, 1, 1]],
  ['nothing', [], [9000, 1, 1, 1]],
])('a wheel of which the server tells %s stops on fields that it has, which are worth the score', (_what, params, stops) => {
  const rings = readRings({ params, score: 9000 });
  expect(rings.stops).toEqual(stops);
  expect(rings.stops.every((stop, ring) => rings.values[ring]?.includes(stop))).toBe(true);
});
