/*
 * Draws a leafy sea dragon: a curled body with nine leaves behind it, a small clear fin and a
 * separate head on top. frond bends one flat leaf design into place and returns it as a finished
 * part with its own joint and phase. The body is painted after the leaves and covers their stems,
 * and the head covers the front end of the neck. The motion at the end moves points up and down
 * only, with the tail following late.
 */
import {
  bent,
  clipped,
  dots,
  edge,
  eye,
  glow,
  line,
  oval,
  type Point,
  pointsOf,
  shape,
  slant,
  smooth,
  solid,
  strip,
  tube,
} from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { jointed, type Part } from '#art/fish/parts';
import { halo } from '#art/fish/shine';
import { trunk } from '#art/skeletons/trunk';

const ink = '#4a1c0c';
const green = '#0f3f2a';
const width = 2.8;
const skin = slant('#fff6a0', '#ffbe35 45%', '#e8701c');

/** The outline and the veins of a leaf that lies along the x axis. */
const outline =
  '0,-5 0,-5 18,-5 30,-12 40,-29 52,-35 55,-21 63,-14 76,-23 91,-38 101,-35 96,-20 100,-11 118,-13 136,-6 120,4 101,7 91,11 95,27 86,36 74,24 64,13 54,16 53,31 42,36 34,21 28,10 14,5 0,5 0,5';
/**
 * Uses the same flat coordinates as the outline of the leaf, so both must pass through the same
 * bending to stay aligned.
 */
const veins = 'M14 0Q70 0 122 -5M34 -3Q42 -14 48 -27M68 -3Q82 -14 92 -28M74 2Q84 14 87 28M40 3Q46 16 46 28';

/** A leaf of its skin that grows at this place and waves at this angle. */
function frond(x: number, y: number, size: number, angle: number, phase = 0): Part {
  // The size is already contained in these two factors, so put scales, turns and moves a point in
  // one step.
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180) * size, Math.sin((angle * Math.PI) / 180) * size];
  // Leaves with a positive angle hang below and are flipped, so that a leaf at 120 degrees is the
  // exact mirror image of one at -120 instead of curling the other way.
  const side = angle > 0 ? -1 : 1;
  const put = ([px, py]: Point): Point => {
    // The curl grows with the square of the distance from the stem: nothing at the root, but 26
    // units at 100 along the leaf, before scaling. The flat middle line thus becomes an arc.
    const curled = side * (py + 0.0026 * px * px);
    return [x + px * cos - curled * sin, y + px * sin + curled * cos];
  };
  const d = bent(smooth(outline), put);
  // Places near the ends of three lobes, converted like the outline so that the small glows sit on
  // the bent leaf.
  const tips = pointsOf('128,-6 95,-33 88,31').map(put);
  // The dark stroke goes below the fill and the warm glow is clipped to the leaf. Glow and tip
  // lights scale with size, but the strokes keep their width, so small leaves have equally strong
  // lines.
  return {
    drawing:
      line(d, green, width * 2) +
      shape(d, slant('#7fe04a', '#22b86a 60%', '#0a8f78')) +
      clipped(d, oval(x, y, 112 * size, 112 * size, glow('#ffb02c', '#ffd23e 30%', '#e0f04ac0 60%', '#a0f05000'))) +
      line(bent(veins, put), '#0f6a4a80', 2.2) +
      edge(d, 'above', 2.6, '#ffffff90') +
      tips.map((tip) => halo(tip[0], tip[1], 13 * size, '#fffbd0')).join(''),
    joint: [x, y],
    swing: 12,
    soft: 0.5,
    phase,
  };
}

const body = trunk({
  outline: tube(
    '70,-58,11 56,-38,12 36,-16,17 8,0,22 -24,0,19 -52,-10,13 -80,-20,9 -106,-20,7 -128,-6,5.5 -136,16,4.5 -126,32,3.5 -112,30,2',
  ),
  paint: skin,
  ink,
  width,
  dusk: '#a83a10',
  marks:
    shape(smooth('72,-44 58,-20 36,6 8,26 -24,24 -52,6 -24,8 6,10 28,-4 50,-32'), '#fff3c0') +
    line(
      'M70 -40Q54 -42 46 -52M58 -24Q42 -28 34 -40M44 -6Q28 -12 20 -30M26 14Q12 2 8 -20M4 24Q-6 8 -4 -20M-20 22Q-28 8 -22 -18M-42 14Q-48 0 -40 -18M-62 0Q-66 -12 -58 -24M-82 -8Q-86 -18 -78 -30M-102 -10Q-106 -20 -100 -30',
      '#d0307a',
      3.4,
    ),
  gloss: '54,-50 34,-32 8,-16 -24,-14 -52,-19 -80,-26 -52,-15 -24,-8 8,-9 38,-26',
});
/**
 * The neck of the body begins at 70,-58, inside this outline, so the head hides the open end.
 */
const head = smooth('146,-54 148,-38 138,-42 118,-42 98,-38 78,-38 62,-46 60,-64 74,-78 92,-74 106,-58 122,-52 138,-51');
const fin = { root: '-6,-20 -46,-14', tips: '-10,-38 -26,-44 -44,-40 -56,-26', notch: 0.15 };

export default strip(
  'leafydragon',
  12,
  jointed(
    0.72,
    [
      frond(52, -46, 0.62, -166, 0.2),
      frond(14, -14, 0.84, -128, 0.1),
      frond(-52, -16, 0.74, -132, 0.4),
      frond(-104, -24, 0.58, -142, 0.6),
      frond(-34, 8, 0.76, 126, 0.3),
      frond(22, 8, 0.86, 112, 0),
      frond(-86, -14, 0.56, 122, 0.5),
      frond(-132, 6, 0.52, 176, 0.7),
      frond(80, -74, 0.66, -134, 0.15),
      { drawing: drawFin(fin, slant('#ffffffe0', '#ffb0e0c0'), ink, 2.2), joint: [-26, -17], swing: 12, beats: 2 },
      { drawing: body },
      {
        drawing:
          solid(head, skin, ink, width) +
          line('M128 -50L127 -42M117 -52L115 -42', '#d0307a', 3.2) +
          oval(96, -46, 9, 6, glow('#ff5a5ac0', '#ff5a5a00')) +
          eye(82, -60, 11.5, { iris: '#4ac8ff', ink }) +
          dots('66,-52 70,-46 76,-43', '#d0307a', 3.6),
      },
    ],
    (time) =>
      ([x, y]) => {
        // A sine wave that lags by the given part of a cycle.
        const wave = (late: number) => Math.sin(2 * Math.PI * (time - late));
        // Everything bobs by 4 units, and the second term adds a bend that grows with the square
        // of x. At x -130 it reaches nearly 7 units, a fifth of a cycle late; at x 100 only 1.2,
        // the opposite way. Both halves are flat at x 0, so the switch of factor makes no kink.
        return [x, y + 4 * wave(0) + 0.0004 * x * x * wave(0.2) * (x < 0 ? 1 : -0.3)];
      },
  ),
);
