/*
 * Draws the bull's trunk, tail and legs as separate strings, each in its own coordinates, so that
 * the limbs can turn about their joints. The tufts, cloth and fringe go into the trunk, while the
 * hoof and band complete the lower legs. Within each part the order of joining decides what covers
 * what.
 */
import { ball, down, line, lines, oval, type Points, place, pointsOf, polygon, shape, smooth } from '../../draw';
import { star } from '../../items';
import { coat, cream, fur, gold, ink, piece } from './look';

const tufts = smooth(
  '74,-104 118,-84 136,-40 130,2 126,2 114,-4 118,32 118,32 104,22 100,58 100,58 84,42 72,74 72,74 58,50 38,70 38,70 34,40 30,0 40,-50',
);
/**
 * Used for the cloth and again for its border, so both change together. The fringe has its own
 * points along the lower edge, which must be moved by hand.
 */
const cloth = smooth('-96,-82 -56,-90 -16,-106 12,-124 12,-124 26,-70 28,-10 24,24 24,24 -10,32 -48,31 -88,22 -88,22 -98,-30');
/**
 * Each point becomes a thread 15 long that leans slightly: -84,24 gives M-84 24L-83 39. The cloth
 * is drawn afterwards and covers the upper ends.
 */
const fringe = pointsOf('-84,24 -64,28 -44,31 -24,31 -4,29 16,25')
  .map(([x, y]) => `M${x} ${y}L${x + 1} ${y + 15}`)
  .join('');

export const body =
  piece(
    smooth(
      '126,-6 126,-54 106,-98 66,-124 22,-122 -20,-96 -66,-80 -110,-72 -138,-50 -146,-14 -136,24 -106,46 -60,52 -10,64 44,74 92,62 118,30',
    ),
    coat,
    {
      marks: shape(smooth('-150,34 -90,24 -20,36 60,44 130,20 120,90 -150,90'), cream) + line('M-104 -60Q-124 -10 -100 36', '#742616a0', 5),
    },
  ) +
  lines(fringe, [ink, 12], ['#ffcf4a', 6]) +
  piece(cloth, down('#ff7a6a', '#d0202e 45%', '#7a0a22'), {
    marks: lines(cloth, ['#ffcf4a', 17], ['#8a430a', 3]),
    rim: '#ffcf4a90',
  }) +
  oval(-30, -32, 27, 27, ink) +
  oval(-30, -32, 22.5, 22.5, ball('#fffbd0', '#ffd23e 45%', '#d9820f')) +
  place(-30, -32, shape(star(15), '#b8640a') + place(-1, -1.4, shape(star(13), '#fff6b8'))) +
  piece(tufts, fur, { light: '#ffb88070' });

/**
 * The tuft comes second because it has to hide the end of the line at (-56,40).
 */
export const tail =
  lines(smooth('0,0 -26,-10 -46,8 -56,40', false), [ink, 19], ['#d06c30', 10]) +
  piece(smooth('-62,34 -46,36 -38,56 -44,84 -62,106 -62,106 -62,90 -80,98 -80,98 -78,70 -74,48'), fur, { light: '#ffb88070' });

// Legs hang from (0,0). The lower part is joined at the knee.
export const knee = 52;
const hoof = (x: number): Points => [
  [x - 18, 38],
  [x + 14, 38],
  [x + 26, 62],
  [x + 26, 62],
  [x - 20, 62],
  [x - 20, 62],
];
/**
 * Spans y 28 to 40 and so covers the seam between the shin, which ends at 34, and the hoof, which
 * starts at 38. It needs the same `x` as the hoof. The transparent rim replaces the warm one from
 * `carver`.
 */
const band = (x: number) =>
  piece(
    polygon([
      [x - 20, 28],
      [x + 18, 28],
      [x + 18, 40],
      [x - 20, 40],
    ]),
    gold,
    { rim: '#ffffff00' },
  );
/**
 * Reaches down to 64, past the knee at 52, while the shin begins 12 above its own joint. This
 * overlap keeps the knee closed when it bends.
 */
export const foreleg = piece(smooth('-30,-22 0,-34 30,-22 32,10 22,40 18,64 -14,64 -20,38 -32,8'), coat);
export const foreshin = piece(smooth(hoof(0)), fur) + piece(smooth('-15,-12 15,-12 16,10 14,34 -16,34 -17,10'), coat) + band(0);
export const hindleg = piece(smooth('-42,-26 -4,-44 36,-28 40,6 22,38 12,64 -20,62 -26,38 -44,6'), coat);
export const hindshin = piece(smooth(hoof(2)), fur) + piece(smooth('-20,-14 12,-14 16,10 16,34 -14,34 -18,10'), coat) + band(2);
