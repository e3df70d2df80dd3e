/*
 * Draws a magpie without its raised wing, which is a separate piece around its own joint, so that
 * a user such as the bridge can turn and flatten it alone.
 */
import { down, line, oval, shape, smooth } from './draw';

// A magpie that flies to the right, about 150 long. Its shoulder is at (0,0).

const ink = '#16123c';
/**
 * Half of the stroke lies inside the outline and is covered by the fill, so a stroke of twice
 * `width` shows `width` of ink outside.
 */
const piece = (points: string, paint: string, width = 3) => {
  const d = smooth(points);
  return line(d, ink, width * 2) + shape(d, paint);
};

export const magpie =
  piece('-20,4 -46,-4 -74,-10 -98,-4 -98,-4 -86,4 -90,14 -90,14 -62,16 -40,18 -18,18', down('#7ab0ff', '#2f56d0 55%', '#1a2f8a')) +
  line('M-28 10Q-56 4 -84 4', '#a8d4ff', 3) +
  piece('-28,8 -16,-6 8,-10 32,-4 40,10 30,22 8,28 -14,22', down('#ffffff', '#ffffff 50%', '#c0cdf0')) +
  piece('14,-8 22,-24 38,-30 52,-24 57,-11 50,2 38,10 24,6', down('#5a6ac8', '#27307c 60%', '#171c54')) +
  piece('55,-17 74,-9 74,-9 55,-5', down('#ffd86a', '#f0901e'), 2.6) +
  oval(44, -14, 4.6, 5, '#ffffff') +
  oval(45.2, -13.6, 2.6, 3, ink) +
  line('M30 -22Q36 -26 43 -25', '#ffffff80', 3);

/** The raised wing, joined at (0,0). */
export const wing =
  piece(
    '12,8 10,-14 -4,-40 -26,-64 -44,-70 -44,-70 -42,-56 -54,-54 -54,-54 -46,-40 -54,-34 -54,-34 -40,-20 -42,-12 -42,-12 -20,4 -4,12',
    down('#6a9aff', '#2f56d0 50%', '#1a2f8a'),
  ) + piece('8,4 6,-12 -4,-28 -18,-40 -24,-26 -18,-8 -4,6', '#ffffff', 2.2);
