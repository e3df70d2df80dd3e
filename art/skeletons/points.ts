import { type Point, type Points, pointsOf } from '../draw';

/** Completes a symmetric outline. `half` is one side of it, from top to bottom; the other side is its mirror image at x = 0. */
export const symmetric = (half: Points): Point[] => [
  ...pointsOf(half),
  ...pointsOf(half)
    .map(([x, y]): Point => [-x, y])
    .reverse(),
];

/** Moves points to another place. With the side -1, they are mirrored, too. */
export const at = (x: number, y: number, points: Points, side = 1): Point[] =>
  pointsOf(points).map(([dx, dy]): Point => [x + side * dx, y + dy]);
