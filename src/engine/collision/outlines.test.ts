/*
 * Checks the polygon functions with a convex square and with a cup, whose hollow tells the true
 * shape apart from its bounds. Each case also runs with the corners in the opposite order, and
 * pairs of outlines with their places swapped, since neither may change the answer. Contact alone
 * counts as meeting.
 */
import { expect, test } from 'vitest';
import { circleMeets, outlinesMeet } from './outlines';

const square = [0, 0, 10, 0, 10, 10, 0, 10];
/** The shape of a U, open at the top. */
const cup = [0, 0, 30, 0, 30, 30, 20, 30, 20, 10, 10, 10, 10, 30, 0, 30];
/**
 * Even places hold x and odd ones y: at(square, 8, 8) begins with the corner (8, 8), inside the
 * square.
 */
const at = (outline: number[], x: number, y: number) => outline.map((value, index) => value + (index % 2 === 0 ? x : y));

/** The same corners in the opposite order. */
function turned(outline: number[]): number[] {
  const corners: number[] = [];
  // Goes back by whole corners, since a plain reverse would swap each x with its y.
  for (let i = outline.length - 2; i >= 0; i -= 2) corners.push(outline[i] as number, outline[i + 1] as number);
  return corners;
}

// Four equal corners stand for a point. In these rows it lies on no edge, so the answer rests on
// the check for inside alone.
test.each<[string, number[], number[], boolean]>([
  ['the same square twice', square, square, true],
  ['a corner inside the other outline', square, at(square, 8, 8), true],
  ['two bars that cross without a corner inside the other one', [0, 4, 10, 4, 10, 6, 0, 6], [4, 0, 6, 0, 6, 10, 4, 10], true],
  ['one outline inside the other', square, [4, 4, 5, 4, 5, 5], true],
  ['side by side with a common edge', square, at(square, 10, 5), true],
  ['in a line with a gap', square, at(square, 11, 0), false],
  ['overlapping bounds, but no common point', [0, 0, 10, 0, 0, 10], [10, 10, 10, 6, 6, 10], false],
  ['inside the hollow of a cup', cup, at([0, 0, 6, 0, 6, 6, 0, 6], 12, 15), false],
  ['inside the wall of a cup', cup, at([0, 0, 6, 0, 6, 6, 0, 6], 2, 15), true],
  ['on the wall of a cup', cup, at(square, 15, 15), true],
  ['a point inside the wall of a cup', cup, [5, 20, 5, 20, 5, 20, 5, 20], true],
  ['a point inside the hollow of a cup', cup, [15, 20, 15, 20, 15, 20, 15, 20], false],
  ['a point within the bounds of a triangle, but outside of it', [0, 0, 10, 0, 0, 10], [8, 8, 8, 8], false],
])('%s', (_, a, b, meet) => {
  for (const one of [a, turned(a)]) {
    for (const other of [b, turned(b)]) expect([outlinesMeet(one, other), outlinesMeet(other, one)]).toEqual([meet, meet]);
  }
});

// From (15, 20) both walls of the hollow are 5 away, so 4.9 misses and exactly 5 touches. The
// corner (0, 0) is also 5 away from (-3, -4).
test.each<[string, x: number, y: number, radius: number, boolean]>([
  ['inside the wall', 5, 20, 1, true],
  ['inside the hollow', 15, 20, 4.9, false],
  ['that touches both walls', 15, 20, 5, true],
  ['close to a corner', -3, -4, 4.9, false],
  ['that touches a corner', -3, -4, 5, true],
  ['around the whole cup', 15, 15, 100, true],
])('whether a circle %s touches a cup', (_, x, y, radius, meet) => {
  expect([circleMeets(x, y, radius, cup), circleMeets(x, y, radius, turned(cup))]).toEqual([meet, meet]);
});
