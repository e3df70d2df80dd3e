import { type Point, type Points, pointsOf } from '../draw';

/** One half of an outline, from the top to the bottom on either side of x = 0, and the other half. */
export const symmetric = (half: Points): Point[] => [
  ...pointsOf(half),
  ...pointsOf(half)
    .map(([x, y]): Point => [-x, y])
    .reverse(),
];

/** The points about another place, drawn there or, with the side -1, turned to the left. */
export const at = (x: number, y: number, points: Points, side = 1): Point[] =>
  pointsOf(points).map(([dx, dy]): Point => [x + side * dx, y + dy]);
