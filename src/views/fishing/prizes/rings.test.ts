/*
 * Checks the rings for a complete catch, for one that ends after the stops, and for an empty one.
 */
import { expect, test } from 'vitest';
import { readRings } from './rings';

/**
 * Five fields for the outer ring and four for each of the other three. With the four stops before
 * them that makes 21 numbers, and 300 * 2 * 3 * 5 is the score of 9000.
 */
const fields = [100, 200, 300, 400, 500, 1, 2, 3, 4, 1, 2, 3, 4, 2, 3, 4, 5];

test.each([
  ['all rings', [300, 2, 3, 5, ...fields], [300, 2, 3, 5]],
  ['the stops alone', [300, 2, 3, 5], [9000, 1, 1, 1]],
  ['nothing', [], [9000, 1, 1, 1]],
])("if the server sends %s, the rings stop on fields that they have, and the fields' product is the score", (_what, params, stops) => {
  const rings = readRings({ params, score: 9000 });
  expect(rings.stops).toEqual(stops);
  expect(rings.stops.every((stop, ring) => rings.values[ring]?.includes(stop))).toBe(true);
});
