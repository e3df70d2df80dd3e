/*
 * Checks the side and the angle of a fish's picture, first when it is set at once and then when it
 * follows its way in steps of a sixtieth of a second.
 */
import { expect, test } from 'vitest';
import { Bearing, Turn } from './Bearing';

test.each([
  // kind of turn, heading, then the expected side and the expected angle of the picture
  [Turn.Along, 0, 1, 0],
  [Turn.Along, 30, 1, 30],
  [Turn.Along, 75, 1, 75],
  [Turn.Along, 150, -1, -30],
  [Turn.Along, -180, -1, 0],
  [Turn.Side, 150, -1, 0],
  [Turn.Full, 150, 1, 150],
  [Turn.None, 150, 1, 0],
])('a fish of turn %i that swims at %i degrees looks to side %i, and its picture is turned by %i degrees', (turn, heading, side, angle) => {
  const bearing = new Bearing(turn);
  bearing.set(heading);
  expect([bearing.side, bearing.angle]).toEqual([side, expect.closeTo(angle)]);
});

test('a fish turns round within a quarter of a second, but keeps its side when its way is steep', () => {
  const bearing = new Bearing(Turn.Along);
  bearing.set(10);
  const sides = (heading: number) =>
    Array.from({ length: 15 }, () => {
      bearing.follow(heading, 1 / 60);
      return Number(bearing.side.toFixed(2));
    });
  // 95 degrees lies between 80 and 100, where the side is kept.
  expect(new Set(sides(95))).toEqual(new Set([1]));
  const turning = sides(170);
  // Each step takes 2 / 60 / 0.25 = 0.133 off the side: 0.87 after one, 0.07 after seven, and -1
  // after fifteen.
  expect([turning[0], turning[6], turning[14]]).toEqual([0.87, 0.07, -1]);
});
