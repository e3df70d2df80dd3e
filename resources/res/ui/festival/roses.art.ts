/*
 * Arranges leaves, roses, hearts and a fallen piece around a corner. The leaves come first, so the
 * blossoms cover their stems. The origin at (60,120) leaves 160 to the right of the corner and 40
 * below it.
 */
import { picture, place } from '#art/draw';
import { love } from '#art/heart';
import { thing } from '#art/items';
import { blossom, fallen } from '#art/rose';

/**
 * The leaf turns around its stem at (0,0), so x and y say where it is attached.
 */
const leaf = (x: number, y: number, angle: number) =>
  place(x, y, thing('0,0 14,-17 38,-21 58,-10 58,-10 42,8 18,12', '#3fb84a', 3), { angle });

/** Roses for the corner of a window. The corner is at (0,0), as in the corners of the themes. */
export default {
  roses: picture(
    220,
    160,
    leaf(-10, -60, -118) +
      leaf(16, -66, -52) +
      leaf(72, -40, -40) +
      leaf(92, -12, 4) +
      leaf(-4, -30, -152) +
      place(0, -58, blossom, { scale: 0.96, angle: -10 }) +
      place(58, -42, blossom, { scale: 1.04, angle: 12 }) +
      place(-16, -8, blossom, { scale: 1.1, angle: -16 }) +
      place(92, -4, blossom, { scale: 0.86, angle: 20 }) +
      place(38, 6, blossom, { scale: 1.2 }) +
      place(78, 20, love(15), { angle: 14 }) +
      place(-2, 22, love(12), { angle: -12 }) +
      place(118, 22, fallen('#ff5a78'), { angle: -40, scale: 0.5 }),
    [60, 120],
  ),
};
