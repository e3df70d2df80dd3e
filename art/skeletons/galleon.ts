/*
 * Builds one markup string for a small ship by joining its pieces from back to front. A later term
 * is painted over an earlier one, so the masts go behind the sails, and the hull covers the feet
 * of the masts. Moving a term changes what hides what.
 */
import { down, line, lines, oval, shape, slant, smooth } from '../draw';
import { moulded } from './moulded';

const ink = '#3a1408';
const piece = moulded({ ink, width: 2.8 });
/**
 * Only the outline varies; both sails share this paint, and through `piece` the ship's ink and
 * width.
 */
const sail = (outline: string) => piece(outline, slant('#ffffff', '#fff0d0 55%', '#e0b088'));

/** A little ship with all sails set. (0,0) is the middle of its hull. */
export const galleon =
  lines('M-16 -6L-16 -58M12 -6L12 -74M32 -4L48 -20', [ink, 8], ['#c07a3a', 3.4]) +
  sail('-28,-50 -28,-50 -4,-52 -4,-52 2,-34 -2,-16 -2,-16 -28,-14 -28,-14 -22,-32') +
  sail('0,-66 0,-66 26,-68 26,-68 34,-44 28,-16 28,-16 0,-14 0,-14 8,-40') +
  piece('12,-86 12,-86 -8,-82 -4,-77 -8,-72 12,-74 12,-74', '#e8203c') +
  oval(18, -42, 6, 6, ink) +
  oval(18, -42, 3.4, 3.4, '#fff0d0') +
  piece(
    '-42,-20 -42,-20 -24,-20 -24,-20 -20,-8 -20,-8 24,-8 24,-8 40,-16 40,-16 34,6 22,18 -24,18 -36,8',
    slant('#f0a85a', '#b8602a 45%', '#6a2a12'),
    line('M-44 0L40 -2M-40 9L34 8', '#5a2008a0', 2.4),
  ) +
  [-14, 0, 14].map((x) => oval(x, 1, 3.6, 3.6, '#ffd24a') + oval(x, 1, 2, 2, ink)).join('') +
  shape(smooth('-41,-21 -24,-21 -24,-17 -40,-17'), down('#ffe27a', '#f0a02a'));
