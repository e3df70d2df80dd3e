/*
 * Builds icons for event items and a general prize chest from layered SVG strings. Parts that
 * repeat are computed instead of copied: the hourglass's bars from their height, the egg's spots
 * from a table, and the chest's straps from a side of -1 or 1 that mirrors their x. Lists made
 * with map are joined with an empty string before they enter the sum, since an array would bring
 * commas into the markup.
 */
import { ball, down, line, lines, oval, place, shape } from '#art/draw';
import { glint, icon, ink, thing } from '#art/items';

/**
 * A bar centred on y, 10 units high, with tips at x -31 and 31. For y 36 it covers 31 to 41 and
 * hides the ends of the rods and the glass. Corners are listed twice and the tips once; the first
 * corner has its second copy at the end of the list, where the outline closes.
 */
const bar = (y: number) =>
  thing(
    [
      [-28, y - 5],
      [28, y - 5],
      [28, y - 5],
      [31, y],
      [28, y + 5],
      [28, y + 5],
      [-28, y + 5],
      [-28, y + 5],
      [-31, y],
      [-28, y - 5],
    ],
    '#ffbb2c',
    3.2,
  );
/**
 * The neck is 10 units wide at y 0. The stream of sand, 4 units wide, fits through it, so the sand
 * needs no clip. A narrower neck would let it show outside.
 */
const glass = 'M-20 -31L20 -31Q21 -10 5 0Q21 10 20 31L-20 31Q-21 10 -5 0Q-21 -10 -20 -31Z';

/**
 * The bars come last within the tilted group, to cover the ends of the rods and the glass.
 */
const hourglass = icon(
  place(
    0,
    0,
    lines('M-24 -32L-24 32M24 -32L24 32', [ink, 8.6], ['#e0953a', 4]) +
      line(glass, ink, 6.4) +
      shape(glass, down('#e0faff', '#8ad8f8')) +
      shape('M-14 -16Q0 -12 14 -16Q12 -7 2 0L2 18Q12 20 17 29L-17 29Q-12 20 -2 18L-2 0Q-12 -7 -14 -16Z', down('#ffe45a', '#f0901a')) +
      line('M-14 -26Q-15 -16 -9 -9M-11 12Q-15 18 -15 24', '#ffffff', 3.4) +
      bar(-36) +
      bar(36),
    { angle: 14, scale: 0.96 },
  ) + glint(28, -14, 7),
);

/**
 * Each row holds x, y and radius, and the height is a tenth more, so a radius of 4 gives 4.4. A
 * row without a radius would fall back to 0 and show no spot. The spots have no clip and must stay
 * within the shell.
 */
const egg =
  thing('0,-21 11,-12 16,3 12,16 0,20 -12,16 -16,3 -11,-12', '#ff8a5a', 2.8) +
  [
    [-5, -6, 3.4],
    [6, 2, 4],
    [-6, 9, 3],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 1.1, '#ffe0a0'))
    .join('');

/** A wooden token on a cord. */
const token = icon(
  lines('M0 -30Q-8 -44 0 -45Q8 -44 0 -30', [ink, 7], ['#f0503a', 3]) +
    thing('-18,-34 18,-34 18,-34 30,-22 30,-22 28,34 28,34 0,42 -28,34 -28,34 -30,-22 -30,-22', '#ffbb2c') +
    thing('-13,-26 13,-26 13,-26 21,-17 21,-17 20,27 20,27 0,33 -20,27 -20,27 -21,-17 -21,-17', '#a85a2a', 3) +
    place(0, 4, egg, { scale: 0.98 }),
);

/** A chest with light under its lid. */
const chest = icon(
  thing('-36,2 -36,2 36,2 36,2 33,38 33,38 -33,38 -33,38', '#c0602a') +
    thing('-37,0 -35,-22 -22,-36 22,-36 35,-22 37,0 37,0 -37,0', '#e07a34') +
    line('M-34 14L34 14M-33 26L33 26', '#7a3210a0', 3) +
    [-1, 1]
      .map((side) =>
        thing(
          [
            [side * 20, -38],
            [side * 20, -38],
            [side * 29, -32],
            [side * 31, 39],
            [side * 31, 39],
            [side * 20, 39],
            [side * 20, 39],
          ],
          '#ffbb2c',
          3,
        ),
      )
      .join('') +
    thing('-40,-4 -40,-4 40,-4 40,-4 40,7 40,7 -40,7 -40,7', '#ffbb2c', 3.2) +
    thing('-11,-9 11,-9 11,-9 12,8 0,18 -12,8 -11,-9', '#ffdc5a', 3.2) +
    oval(0, 1, 3.8, 3.8, ink) +
    line('M0 2L0 8', ink, 3.6) +
    glint(-14, -25, 7),
);

/** A round badge with a rice dumpling in leaves. */
const badge = icon(
  thing('-14,22 14,22 18,45 18,45 0,36 0,36 -18,45 -18,45', '#f0402e', 3.2) +
    oval(0, -5, 38, 38, ink) +
    oval(0, -5, 34.6, 34.6, ball('#fff6b0', '#ffc62e 50%', '#b8640a')) +
    oval(0, -5, 27, 27, ink) +
    oval(0, -5, 24.8, 24.8, ball('#8af0ff', '#2fa0e8 50%', '#1560b0')) +
    thing('0,-25 5,-22 20,6 17,11 -17,11 -20,6 -5,-22', '#fffaf0', 2.8) +
    thing('-20,4 -8,-6 0,0 8,-6 20,4 17,11 -17,11', '#3fb84a', 2.8) +
    line('M-12 -7L13 -2', '#f0503a', 3.6),
);

/** Various items of events, and a chest that stands for any prize. */
export default {
  item_10140: badge,
  item_10187: hourglass,
  item_10188: token,
  item_20000: chest,
};
