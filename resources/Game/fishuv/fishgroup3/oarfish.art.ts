/*
 * Draws a long oarfish whose back, belly, marks and mane are all computed from one thickness
 * function, half. row samples such a curve at even steps, so the pieces keep following the body if
 * its shape is changed. The mane is painted before the body, and the long plumes are split between
 * behind and in front. A strong winding motion with one and a half waves runs from the nose to the
 * same tail value that half uses.
 */
import { dots, down, eye, glow, line, lines, oval, type Point, shape, slant, smooth, strip } from '#art/draw';
import { frill } from '#art/fish/frill';
import { jointed } from '#art/fish/parts';
import { twinkle } from '#art/fish/shine';
import { winding } from '#art/fish/winding';
import { trunk } from '#art/skeletons/trunk';

const ink = '#2c1238';
const width = 3;
const red = slant('#ffa060', '#f8323c 45%', '#b80f40');
const gold = slant('#fffbd0', '#ffd23e 45%', '#d9820f');

const tail = -210;
/**
 * Half the body thickness: 3 at the tail, about 13.5 at x -50, and 20 from x 110 forwards. The
 * lower clamp matters because the mane asks for x -222, beyond the tail, where a negative base
 * would give NaN.
 */
const half = (x: number) => 3 + 17 * Math.min(1, Math.max(0, (x - tail) / 320) ** 0.7);
/**
 * Samples count points, both ends included, and lets y place each one by its x and index. count
 * must be at least 2, since 1 would divide zero by zero.
 */
const row = (from: number, to: number, count: number, y: (x: number, i: number) => number) =>
  Array.from({ length: count }, (_, i): Point => {
    const x = from + ((to - from) * i) / (count - 1);
    return [x, y(x, i)];
  });

/**
 * Only the x values are needed here, so the height function returns 0. Each ripple starts on the
 * back and ends by turns halfway down the belly or on the middle line: the first goes from 112,-20
 * to 109,10.
 */
const ripples = row(112, -186, 17, () => 0)
  .map(([x], i) => `M${x} ${-half(x)}Q${x - 10} ${-half(x) * 0.2} ${x - 3} ${half(x) * (i % 2 ? 0 : 0.5)}`)
  .join('');
/**
 * The points run from the nose over the back to the tail and return along the belly, so the two
 * rows must go in opposite directions.
 */
const body = trunk({
  outline: [
    [184, 6],
    [182, -6],
    [170, -20],
    [150, -27],
    [128, -24],
    ...row(104, -196, 11, (x) => -half(x)),
    [tail, 0],
    ...row(-196, 104, 11, half),
    [130, 22],
    [156, 23],
    [176, 18],
  ],
  paint: down('#b4ccff', '#ffffff 42%', '#e8ecff 70%', '#b4bcf0'),
  ink,
  width,
  dusk: '#5a50b0',
  marks:
    line(ripples, '#5468ccb0', 4) +
    line(
      smooth(
        row(124, tail, 12, (x) => half(x) * 0.3),
        false,
      ),
      '#ffb81f',
      4,
    ) +
    dots(
      row(96, -180, 12, (x) => half(x) * 0.66),
      '#ff7a5a',
      4.4,
    ),
  gloss: [...row(126, -180, 8, (x) => -half(x) * 0.82), ...row(-160, 126, 8, (x) => -half(x) * 0.45)],
});

/**
 * The root lies 2 units inside the back, so the body painted later covers the seam. The tips rise
 * 8 units above the back at the tail and 42 at x 146, and every second one is 5 higher, which
 * gives the ragged edge.
 */
const mane = frill({
  root: [[160, -20], ...row(136, -204, 14, (x) => -half(x) + 2)],
  tips: row(146, -222, 27, (x, i) => -half(x) - 8 - 34 * Math.max(0, (x - tail) / 356) ** 0.8 - (i % 2) * 5),
  notch: 0.3,
  paint: red,
  ink,
  width,
  border: '#ffc060',
  rays: '#7a0a3080',
});

/** A long ray that bends over and ends in a golden blade. */
const plume = ([x0, y0]: Point, [x1, y1]: Point, [x, y]: Point) => {
  // Borrows row to get eight even values of t from 0 to 1.
  const curve = row(0, 1, 8, () => 0).map(([t]): Point => {
    // Weights of a quadratic Bezier curve, which add up to 1. The plume starts at the first point
    // and ends at the last, while the middle point only pulls it into an arch.
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    return [a * x0 + b * x1 + c * x, a * y0 + b * y1 + c * y];
  });
  const d = smooth(curve, false);
  // The blade is centred on the last point and hides the end of the stalk. Its gold oval is 3
  // units smaller than the ink one each way, which leaves the outline.
  return lines(d, [ink, 9.5], ['#f8323c', 4.4]) + oval(x, y, 12, 9, ink) + oval(x, y, 9, 6, gold) + oval(x - 2, y - 2, 3.4, 1.8, '#fff');
};

/**
 * The three head plumes have phases 0, 0.06 and 0.12, so they wave one after another rather than
 * as a block.
 */
export default strip(
  'oarfish',
  12,
  jointed(
    0.82,
    [
      { drawing: plume([120, 18], [100, 66], [40, 72]), joint: [120, 18], swing: 12, soft: 0.6 },
      { drawing: mane },
      { drawing: plume([144, -24], [122, -84], [52, -80]), joint: [146, -24], swing: 7, soft: 0.4 },
      { drawing: plume([152, -24], [142, -104], [74, -112]), joint: [153, -24], swing: 7, soft: 0.4, phase: 0.06 },
      { drawing: plume([160, -22], [166, -112], [106, -138]), joint: [160, -22], swing: 7, soft: 0.4, phase: 0.12 },
      { drawing: body },
      { drawing: plume([112, 19], [84, 58], [20, 54]), joint: [112, 19], swing: 12, soft: 0.6, phase: 0.1 },
      {
        drawing:
          shape(smooth('172,-18 152,-27 132,-25 126,-14 138,-16 154,-18'), gold) +
          oval(146, 10, 9, 6, glow('#ff5a7ac0', '#ff5a7a00')) +
          eye(156, -5, 11.5, { iris: '#ffc82e', ink }) +
          line('M183 10Q174 16 165 12', ink, 3) +
          line('M132 -18Q122 0 132 18', ink, 3),
      },
      { drawing: (time) => twinkle(156, -22, 13, time, 0.3) + twinkle(20, -2, 12, time, 0.6) + twinkle(-90, 0, 11, time, 0.9) },
    ],
    (time) => winding({ nose: 184, tail, swing: 0.075, waves: 1.5, head: 0.45 }, time),
  ),
);
