/*
 * Draws five cut mooncakes in one frame. Each entry gives cake a crust, a colour for the paste and
 * a filling, whose coordinates are those of the cut surface. Only the last one also passes a
 * drawing that goes over the finished cake, so that its custard can run down across the crust.
 */
import { ball, clipped, dots, down, line, oval, picture, place, shape, smooth } from '#art/draw';
import { glint, ink } from '#art/items';
import { type Crust, cutMooncake } from '#art/mooncake';

const baked = { colour: '#e8963a' };
const cake = (crust: Crust, paste: string, filling: string, over = '') =>
  picture(150, 126, place(0, 4, cutMooncake(crust, paste, filling) + over + glint(-44, -32, 9)));

/**
 * The dark line lies under the fill, so only its outer half shows. It grows with the size, since
 * the scale applies to the whole nut.
 */
const nut = (x: number, y: number, angle: number, colour: string, size = 1) =>
  place(
    x,
    y,
    line(smooth('-9,0 -2,-6 9,0 -2,6'), '#6a3410', 4) + shape(smooth('-9,0 -2,-6 9,0 -2,6'), colour) + line('M-5 -1L3 -1', '#ffffff90', 2),
    {
      angle,
      scale: size,
    },
  );

/**
 * The upper edge is straight at 6 and the lower one runs in drips down to 57.
 */
const flow = smooth('-42,6 42,6 44,18 37,28 31,28 27,42 18,46 10,39 8,30 0,29 -5,42 -8,55 -18,57 -24,47 -23,33 -31,28 -40,29 -45,18');
/**
 * The clip keeps the ink outline below 28, so the custard has no border where it leaves the
 * filling. The strip from 0 to 12 then covers its straight upper edge and joins it to the cut.
 */
const custard =
  clipped('M-80 28L80 28L80 70L-80 70Z', line(flow, ink, 8)) +
  shape(flow, down('#ffc83a', '#ffa81e')) +
  shape('M-52 0L52 0L49 12L-49 12Z', '#ffc634') +
  line('M-17 24L-18 46M18 22L18 36', '#fff2a0', 4);

/** Mooncakes that are cut open to show their filling, in the order of the page. */
export default {
  /** Nuts and seeds. */
  mooncake_1: cake(
    baked,
    '#b8702e',
    nut(-40, 8, 24, '#ffe6b0', 1.3) +
      nut(-23, 18, -30, '#c0561e', 1.2) +
      nut(-14, 4, 70, '#8fce5a') +
      nut(4, 10, 10, '#ffe6b0', 1.4) +
      nut(22, 5, -40, '#d8e08a', 1.1) +
      nut(32, 18, 30, '#c0561e', 1.2) +
      nut(43, 6, 80, '#ffe6b0') +
      dots('-32,22 -4,24 10,-1 18,23 -28,0 34,0', '#fff6dc', 5),
  ),
  /** Red beans. */
  mooncake_2: cake(
    { colour: '#d8743a' },
    '#8a1a2a',
    [-42, -25, -8, 10, 27, 43]
      .map((x, i) =>
        place(x, i % 2 ? 5 : 17, oval(0, 0, 9.4, 7, '#3e0610') + oval(0, -0.6, 7, 5, ball('#ff9a9a', '#d02a3a 45%', '#7a0a1c')), {
          angle: i * 37,
        }),
      )
      .join(''),
  ),
  /** The yolk of a salted egg in lotus paste. */
  mooncake_3: cake(
    baked,
    '#e8b04a',
    oval(0, 12, 25, 17, '#9a3a08') +
      oval(0, 11, 22, 14.6, ball('#fff0a0', '#ff9a1e 45%', '#e0500c')) +
      dots('-8,15 6,17 10,7', '#ffd05a', 4),
  ),
  /** A mooncake that isn't baked. */
  mooncake_4: cake({ colour: '#f4dcec', print: '#ff9ac8' }, '#7ad08a', line('M-56 10Q-40 -2 -24 10T8 10T40 10T72 10', '#d8ffc8', 9)),
  /** Liquid custard. */
  mooncake_5: cake({ colour: '#6a4038', print: '#ffc83a' }, '#ffb81e', line('M-48 1Q-20 -4 20 0', '#fff6b0', 6), custard),
};
