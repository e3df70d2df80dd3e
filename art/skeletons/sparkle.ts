/*
 * Draws one small filled star from a ring of eight corners around a given centre.
 */
import { polygon, shape } from '../draw';
import { at } from './points';

/** A star with four thin points. */
export const sparkle = (x: number, y: number, r: number, colour: string) => {
  // The inner corners lie at 0.2 of r on both axes: r 10 puts them at 2,2.
  const waist = r * 0.2;
  return shape(
    polygon(at(x, y, `0,${-r} ${waist},${-waist} ${r},0 ${waist},${waist} 0,${r} ${-waist},${waist} ${-r},0 ${-waist},${-waist}`)),
    colour,
  );
};
