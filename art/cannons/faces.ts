/*
 * Builds eyes, brows, mouths and cheeks as strings of shapes, where later shapes cover earlier
 * ones. Paired features are drawn for side -1 and side 1 around x = 0.
 */
import { line, outlined, oval, type Point, smooth } from '../draw';
import { at } from '../skeletons/points';
import { ink } from './parts';

/** Two big friendly eyes, each `x` away from the middle. */
export const eyes = (x: number, y: number, r: number, iris = '#6a3a1c') =>
  [-1, 1]
    .map((side) => {
      const middle = side * x;
      // Both irises sit slightly towards the nose: with `x` and `r` at 10, the middles are at -10
      // and 10 but the irises at -8.8 and 8.8. The white highlights aren't mirrored, so both eyes
      // catch the light from the left.
      const look = middle - side * r * 0.12;
      return (
        oval(middle, y, r + 2.6, r * 1.12 + 2.6, ink) +
        oval(middle, y, r, r * 1.12, '#ffffff') +
        oval(look, y - r * 0.08, r * 0.76, r * 0.88, iris) +
        oval(look, y - r * 0.08, r * 0.48, r * 0.58, '#1d1020') +
        oval(middle - r * 0.28, y - r * 0.46, r * 0.32, r * 0.32, '#ffffff') +
        oval(middle + r * 0.3, y + r * 0.4, r * 0.16, r * 0.16, '#ffffffd0')
      );
    })
    .join('');

/** Two narrow eyes under angry brows. */
export function glare(x: number, y: number, iris = '#ffe23c', brow = ink) {
  const lid = (side: number, points: string) => at(side * x, y, points, side);
  return [-1, 1]
    .map((side) => {
      const [inner, middle, outer] = lid(side, '-13,0 -2,-12 17,-14') as [Point, Point, Point];
      return (
        outlined(smooth(lid(side, '-12,5 -3,-6 13,-10 13,-10 9,4 -2,9')), iris, ink, 2.6) +
        oval(side * (x + 1), y - 1, 2.6, 5.4, ink) +
        oval(side * (x + 1) - 1.2, y - 4, 1.2, 1.4, '#ffffff') +
        line(`M${inner.join(' ')}Q${middle.join(' ')} ${outer.join(' ')}`, brow, 5)
      );
    })
    .join('');
}

/**
 * The curve sinks only half as far as its control point: with `y` 20 and `half` 10 that point is
 * at 29, but the mouth's lowest point is at 24.5.
 */
export const smile = (y: number, half: number, colour = ink) => line(`M${-half} ${y}Q0 ${y + half * 0.9} ${half} ${y}`, colour, 3.4);
export const cheeks = (x: number, y: number, colour = '#ff6a7a90') => oval(-x, y, 7, 4.6, colour) + oval(x, y, 7, 4.6, colour);
