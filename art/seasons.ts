/*
 * Builds the scenery of the seasons as strings of drawing, joined so that what comes later lies
 * over what came before. That order matters: the sun's discs cover the inner ends of its rays, and
 * the fir's tiers are reversed so that the lowest is drawn first and the higher ones overlap it,
 * with the snow last. The fixed drawings are made once when the module loads, so a helper such as
 * the palm's leaves must stand above its user. Where a colour, place or size may vary, a function
 * is exported instead.
 */
import { ball, dots, line, lines, onBothSides, oval, place, pointsOf, shape, smooth } from './draw';
import { ink, star, thing } from './items';

// Things that show the season. Each is centred on (0,0) or stands on it.

/** A sun with eight rays, 50 wide. */
export const sun =
  Array.from({ length: 8 }, (_, i) =>
    place(0, 0, shape('M-5 -14L0 -25L5 -14Z', ink) + shape('M-2.6 -14L0 -20.6L2.6 -14Z', '#fff2a0'), { angle: i * 45 }),
  ).join('') +
  oval(0, 0, 14, 14, ink) +
  oval(0, 0, 11.4, 11.4, ball('#ffffff', '#ffe45a 50%', '#ff9a1c'));

/**
 * The outline runs from the top (0,-24) down the right side to the stalk and back up the left with
 * mirrored x, so a point changed on one side needs its twin changed too. Only the leaf takes
 * `colour`; the veins stay pale.
 */
export const maple = (colour = '#ff5a2a') =>
  thing(
    '0,-24 0,-24 5,-14 13,-17 13,-17 11,-7 23,-8 23,-8 17,1 21,6 21,6 9,11 4,11 2,13 2,23 -2,23 -2,13 -4,11 -9,11 -21,6 -21,6 -17,1 -23,-8 -23,-8 -11,-7 -13,-17 -13,-17 -5,-14',
    colour,
    2.6,
  ) + line('M0 10L0 -16M0 6L13 -3M0 6L-13 -3', '#ffd08a', 2);

/**
 * Only x grows with `long`, so a longer leaf is not thicker: with 48 the tip is at (48,14), with
 * 38 at (38,14). The lower edge zigzags between the tip and the root, which gives the notches. The
 * root stays at (0,0), so that leaves turned by different angles still meet there.
 */
const frond = (angle: number, long: number, colour: string) =>
  place(
    0,
    0,
    thing(
      [
        [0, -5],
        [long * 0.34, -17],
        [long * 0.72, -13],
        [long, 14],
        [long, 14],
        [long * 0.76, 4],
        [long * 0.66, 13],
        [long * 0.56, 1],
        [long * 0.42, 9],
        [long * 0.34, -2],
        [long * 0.16, 5],
        [0, 5],
      ],
      colour,
      3,
    ),
    { angle },
  );
/**
 * Only the leaves to the right of the trunk; the palm passes them through `onBothSides` for the
 * rest. The longest and lightest comes last and so lies on top.
 */
const fronds = frond(-56, 38, '#2f9a54') + frond(20, 42, '#3fb85a') + frond(-18, 48, '#5fd86a');
/** A palm that leans to the right, about 100 high. */
export const palm =
  thing('-7,0 -3,-30 8,-62 20,-80 27,-78 16,-54 8,-24 8,0', '#b8723a', 3.2) +
  line('M-4 -14L7 -12M-1 -30L10 -28M5 -46L15 -43M12 -62L21 -58', '#6a3410', 2.4) +
  place(23, -82, onBothSides(fronds) + dots('-5,5 6,5 0,10', ink, 11) + dots('-5,5 6,5 0,10', '#c8843a', 7));

/** A parasol for the beach, which stands on (0,0). */
export const parasol =
  lines('M0 0L0 -70', [ink, 8], ['#ffe9c0', 3.6]) +
  [
    ['-50,-50 -34,-76 0,-86 0,-86 -20,-66 -26,-50 -38,-56', '#ff5a4a'],
    ['-26,-50 -20,-66 0,-86 0,-86 -4,-66 0,-50 -13,-57', '#fff6ea'],
    ['26,-50 20,-66 0,-86 0,-86 4,-66 0,-50 13,-57', '#ff5a4a'],
    ['50,-50 34,-76 0,-86 0,-86 20,-66 26,-50 38,-56', '#fff6ea'],
  ]
    .map(([points = '', colour = '']) => thing(points, colour, 3))
    .join('') +
  oval(0, -87, 4.6, 4.6, ink) +
  oval(0, -87, 2.6, 2.6, '#ffd23e');

/**
 * The disc of ink is 3 larger in radius than the ball and shows as its outline. The patches must
 * keep to the ball's radius of 14: the corner (-13,5), for instance, is about 13.9 from the
 * middle.
 */
export const beachBall =
  oval(0, 0, 17, 17, ink) +
  oval(0, 0, 14, 14, ball('#ffffff', '#f4f8ff 55%', '#a8c0e0')) +
  shape('M0 -14Q-12 -6 -13 5Q-6 0 0 -14ZM0 -14Q8 -4 6 12Q14 6 13 -5Q8 -12 0 -14Z', '#ff5a4a') +
  shape('M-13 5Q-4 4 6 12Q-4 16 -10 10Z', '#3f9af0') +
  oval(-5, -7, 3, 2, '#ffffff');

/** A fir tree in the snow, about 90 high. */
export const fir = [0, 1, 2]
  .map((i) =>
    thing(
      [
        [0, -92 + i * 22],
        [0, -92 + i * 22],
        [20 + i * 8, -52 + i * 22],
        [20 + i * 8, -52 + i * 22],
        [0, -58 + i * 22],
        [-20 - i * 8, -52 + i * 22],
        [-20 - i * 8, -52 + i * 22],
      ],
      '#2a8a6a',
      3.2,
    ),
  )
  .reverse()
  .concat(
    [0, 1, 2].map((i) =>
      shape(
        smooth(`0,${-90 + i * 22} ${9 + i * 3},${-72 + i * 22} 3,${-75 + i * 22} ${-3},${-69 + i * 22} ${-9 - i * 3},${-72 + i * 22}`),
        '#f4fbff',
      ),
    ),
  )
  .join('');

/** Small stars in the sky. */
export const sparkles = (places: string, size: number) =>
  pointsOf(places)
    .map(([x, y]) => place(x, y, shape(star(size, 4), '#ffffff')))
    .join('');
