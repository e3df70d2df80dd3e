/*
 * Checks the points that fish swim along: their spacing and direction, the sharing of equal paths,
 * the loop placed by the screen's size, and the turn where one leg follows another. Most cases
 * build their input with `at` and look at the points that come back.
 */
import { afterEach, expect, test } from 'vitest';
import { stage } from '#engine/Stage';
import { CalcDistance } from '#rules/sea/curves';
import { clearPathCatch, getComposeArray, getPathPointArray, getSpecialPointArr1 } from './paths';

/**
 * Pairs up a flat list: at(0, 0, 10, 5) gives (0, 0) and (10, 5). The count must be even, because
 * the cast hides a missing Y.
 */
const at = (...numbers: number[]) => numbers.flatMap((X, i) => (i % 2 ? [] : [{ X, Y: numbers[i + 1] as number }]));
const angles = (path: { angle: number }[]) => [...new Set(path.map((point) => point.angle))];

// Shared paths outlive a single call, so without this a test could receive points made by an
// earlier one.
afterEach(clearPathCatch);

test.each([
  // To the right, to the left, up, and down.
  [at(-200, 325, 1400, 325), 0],
  [at(1400, 275, -200, 275), -180],
  [at(568, -200, 568, 840), -90],
  [at(568, 840, 568, -200), 90],
])('on the straight path %j, fish swim evenly and look ahead', (points, angle) => {
  const path = getPathPointArray(points, 30);
  expect(angles(path)).toEqual([angle]);
  // The slice is shifted by one, so `path[i]` is the point just before `point`.
  const gaps = path.slice(1).map((point, i) => CalcDistance(path[i]?.x, path[i]?.y, point.x, point.y));
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(30);
  expect(Math.max(...gaps)).toBeLessThan(45);
  expect(path[0]).toMatchObject({ x: points[0]?.X, y: points[0]?.Y });
});

test.each([
  ['a single point', at(0, 0), 30, 1, 7],
  ['a step that is longer than the path', at(0, 0, 10, 0), 30, 1, 7],
  ['a path that is too short to show a direction', at(0, 0, 100, 0), 40, 3, 7],
  ['a step of 0', at(0, 0, 100, 0), 0, 126, 0],
])('the points of %s', (_, points, step, count, angle) => {
  // The last argument, 7, is the angle expected when the points show no direction; the row with
  // step 0 finds its own, 0.
  const path = getPathPointArray(points, step, null, 7);
  expect([path.length, path[0]?.angle]).toEqual([count, angle]);
});

test('a curve passes through the right middle point', () => {
  const path = getPathPointArray(at(0, 0, 100, 200, 200, 0), 1);
  // The middle point pulls the curve without lying on it: halfway, a quadratic Bézier curve has y
  // = 200 / 2 = 100.
  expect(path.some(({ x, y }) => Math.hypot(x - 100, y - 100) < 1.5)).toBe(true);
});

test('fish with the same path and step share their points until the room is left', () => {
  const points = at(0, 0, 1000, 0);
  const path = getPathPointArray(points, 30, 12);
  expect(getPathPointArray(points, 30, 12)).toBe(path);
  // Both matchers compare arrays by identity, so another step or third argument has to give a
  // different array, not just different points.
  expect([getPathPointArray(points, 20, 12), getPathPointArray(points, 30, 13), getPathPointArray(points, 30, 0)]).not.toContain(path);
  clearPathCatch();
  expect(getPathPointArray(points, 30, 12)).not.toBe(path);
});

test('the loop is in the middle of the screen, and connects the way in with the way out', () => {
  const { width, height } = stage.frame;
  stage.resize(2000, 1000);
  const { path1, path2, path3, ...times } = getSpecialPointArr1(5, 20, 6, 2, -300, 100, 300, 375, 900, 375, 1700, 900);
  // The size is put back before the first expectation, so that one that fails can't leave it
  // changed for later tests.
  stage.resize(width, height);
  expect(times).toEqual({ time1: 5, time2: 20, time3: 6 });
  const near = (path: { x: number; y: number }[], i: number, x: number, y: number) =>
    expect(CalcDistance(path.at(i)?.x, path.at(i)?.y, x, y)).toBeLessThan(20);
  // The screen is 1500 wide.
  near(path1, 0, -300, 100);
  near(path1, -1, 450, 375);
  near(path2, 0, 450, 375);
  near(path2, -1, 1050, 375);
  near(path3, 0, 1050, 375);
  near(path3, -1, 750, 900);
  const isRight = (point?: { x: number; y: number }) => CalcDistance(point?.x, point?.y, 1050, 375) < 20 && point !== undefined;
  // Counts arrivals at the loop's right end: neighbouring points near it count once, because only
  // a point whose predecessor is elsewhere is kept.
  expect(path2.filter((point, i) => isRight(point) && !isRight(path2[i - 1]))).toHaveLength(3);
});

test('at the start of each part, the fish turns from its previous direction', () => {
  const legs = [at(0, 0, 1000, 0), at(1000, 0, 1000, 600), at(1000, 600, 1000, 590)].map((path) => ({ path, time: 25 }));
  const [first, second, third] = getComposeArray({ path: legs });
  expect([first?.lastAngle, second?.lastAngle, third?.path.length]).toEqual([0, -90, 1]);
  // The second leg starts with the first one's last angle, 0, and turns 18 degrees per point,
  // reaching -90 at its sixth point.
  expect(second?.path.slice(0, 7).map((point) => point.angle)).toEqual([0, -18, -36, -54, -72, -90, -90]);
  expect(third?.lastAngle).toBe(-90);
});
