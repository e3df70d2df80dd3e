/*
 * Draws two great weapons as finished pictures, each from a banded shaft, a head placed over its
 * top and a knob at the lower end. Later pieces cover earlier ones, so the order of the sums
 * decides what hides the joints. Symmetrical parts are drawn for one side and doubled with
 * `onBothSides`.
 */
import { bulge, deep, round } from '../cannons/parts';
import { ball, blend, down, line, lines, onBothSides, oval, picture, place, shape, smooth, solid } from '../draw';
import { gold, ink, post, thing } from '../items';

// Great weapons, upright and held at (0,0). Their heads are about 200 to 250 above that point.

const shaft = (top: number, half: number, colour: string, bands: readonly number[]) =>
  post(
    [
      [-half, top],
      [-half, top],
      [half, top],
      [half, top],
      [half, 26],
      [half, 26],
      [0, 32],
      [-half, 26],
      [-half, 26],
    ],
    colour,
    4,
  ) +
  bands
    .map(
      (y) =>
        shape(`M${-half - 5} ${y - 9}L${half + 5} ${y - 9}L${half + 5} ${y + 9}L${-half - 5} ${y + 9}Z`, ink) +
        shape(`M${-half - 2} ${y - 6}L${half + 2} ${y - 6}L${half + 2} ${y + 6}L${-half - 2} ${y + 6}Z`, round(gold)),
    )
    .join('');

/**
 * `x` and `y` are half the size, so block(98, 58) is 196 by 116. The corners are cut from 0.86 of
 * `x` to 0.7 of `y`, here from (84.28, 58) to (98, 40.6). Each point is listed twice, as are the
 * corners of the other outlines here.
 */
const block = (x: number, y: number, colour: string, width = 5) =>
  solid(
    smooth([
      [-x, -y * 0.7],
      [-x, -y * 0.7],
      [-x * 0.86, -y],
      [-x * 0.86, -y],
      [x * 0.86, -y],
      [x * 0.86, -y],
      [x, -y * 0.7],
      [x, -y * 0.7],
      [x, y * 0.7],
      [x, y * 0.7],
      [x * 0.86, y],
      [x * 0.86, y],
      [-x * 0.86, y],
      [-x * 0.86, y],
      [-x, y * 0.7],
      [-x, y * 0.7],
    ]),
    down(blend(colour, '#ffffff', 0.55), `${colour} 45%`, deep(colour)),
    ink,
    width,
  );

/**
 * The strokes lie to the right of x 0, up to 16. Scaled by 0.72 and moved by -5, the rune spans
 * about -5 to 6.5 and so looks centred on the disc.
 */
const rune = 'M0 -26L0 26M0 -24L16 -8L0 4M0 4L16 24';

/** The thunder god's hammer with glowing runes. */
export const hammerHead =
  block(98, 58, '#8a9cc0') +
  onBothSides(
    solid('M62 -62L82 -62L82 62L62 62Z', down('#fffbd0', '#ffc62e 45%', '#c8780f'), ink, 4) +
      [-40, 0, 40].map((y) => oval(72, y, 6.4, 6.4, ink) + oval(72, y, 4, 4, '#fff6c0')).join('') +
      line('M90 -34L90 -10', '#ffffffa0', 4),
  ) +
  oval(0, 0, 44, 44, ink) +
  oval(0, 0, 39, 39, ball('#fffbd0', '#ffc62e 50%', '#c0700f')) +
  oval(0, 0, 31, 31, ink) +
  oval(0, 0, 28.4, 28.4, ball('#e8ffff', '#3fb8ff 50%', '#1a4ac8')) +
  place(-5, 0, lines(rune, ['#0a2a8a', 9], ['#ffffff', 4.4]), { scale: 0.72 }) +
  line('M-54 -46L-26 -48', '#ffffffd0', 6);
/**
 * The head reaches from -270 to -154 and covers the top of the shaft at -190. The slanting lines
 * stay between the bands at -122 and 10. The last pair puts (0,0) at 115 from the left and 282
 * from the top, which leaves 12 above the head.
 */
export const hammer = picture(
  230,
  340,
  shaft(-190, 13, '#9a5a30', [-122, 10]) +
    line('M-12 -96L12 -84M-12 -74L12 -62M-12 -52L12 -40M-12 -30L12 -18', '#5a2a10', 4) +
    place(0, -212, hammerHead) +
    oval(0, 38, 13, 13, ink) +
    oval(0, 38, 9.4, 9.4, bulge(gold)),
  [115, 282],
);

/**
 * This is the right blade only. The bright edge below repeats its outer points from 92,-84 to
 * 92,78, so change both together. The halves start at 18 on each side, and the central oval, 64
 * wide, bridges the gap of 36.
 */
const blade = '18,-46 50,-66 92,-84 92,-84 112,-40 114,0 106,42 92,78 92,78 52,56 18,40';
/** The bull king's axe with two blades. */
export const axe = picture(
  270,
  350,
  shaft(-270, 12, '#5a3a78', [-146, 8]) +
    place(
      0,
      -216,
      onBothSides(
        thing(blade, '#7a6ab0', 4.6) +
          shape(
            smooth('84,-76 92,-84 92,-84 112,-40 114,0 106,42 92,78 92,78 82,68 94,36 100,0 98,-36'),
            down('#ffffff', '#d8d0ff 50%', '#a89ae8'),
          ) +
          thing('22,-30 52,-40 74,-44 82,0 72,40 50,34 22,26', '#4a2a8a', 3) +
          line('M36 -20Q60 -2 38 18M52 -26Q72 -2 54 24', '#ff8a3a', 4),
      ) +
        oval(0, -2, 32, 42, ink) +
        oval(0, -2, 27, 37, bulge(gold)) +
        oval(0, -2, 17, 24, ink) +
        oval(0, -2, 14, 21, ball('#ffffff', '#ff5a4a 40%', '#a0101a')),
    ) +
    thing('-10,-262 -22,-290 0,-318 0,-318 22,-290 10,-262', '#c8c0f0', 4) +
    oval(0, 38, 12, 12, ink) +
    oval(0, 38, 8.4, 8.4, bulge('#ff5a4a')),
  [135, 296],
);
