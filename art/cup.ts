/*
 * Draws a golden cup from back to front, so that its body covers the upper ends of the two
 * handles.
 */
import { lines, place, shape } from './draw';
import { ink, star, thing } from './items';

const handles = 'M-17 -20C-40 -24 -36 6 -14 4M17 -20C40 -24 36 6 14 4';
/** The cup of a contest, about 70 wide. */
export const cup =
  lines(handles, [ink, 12], ['#ffc83a', 6]) +
  thing('-20,-30 -20,-30 20,-30 20,-30 17,2 5,13 -5,13 -17,2', '#ffbb2c') +
  thing('-5,12 5,12 7,24 19,32 -19,32 -7,24', '#f0a02a') +
  place(0, -11, shape(star(10), '#fff6c8'));
