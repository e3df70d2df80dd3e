/*
 * Draws the shell, the light between its plates, the crystals, the chains with their lock, and two
 * small chips. The plates are worked out once, when the module loads, and serve both the shell and
 * the light, so the light always follows their edges. Shell, light, crystals and chains share one
 * origin and are hung at the same place in `tortoiseParts`.
 */
import { clipped, edge, line, lines, oval, type Point, pair, palette, polygon, shade, shape, slant, smooth } from '../../draw';
import { at } from '../points';
import { gold, ink, jade, piece, width } from './look';

// The shell, a dome of plates in a golden frame. The middle of its lower edge is at (0,60).

const dome = smooth('-228,70 -228,70 -230,14 -206,-66 -150,-132 -70,-170 10,-176 92,-160 166,-108 212,-34 228,30 228,70 228,70');

/** A place on the dome. `side` and `high` are angles to the side and upwards, from -1.5 to 1.5. */
const onDome = (side: number, high: number): Point => [226 * Math.cos(high * 0.82) * Math.sin(side), 74 - 256 * Math.sin(high * 0.9)];

const plates: Point[][] = [];
for (let column = -3; column <= 3; column++) {
  for (let row = -1; row < 3; row++) {
    // Odd columns are raised by 0.26, half a row, like a honeycomb. `-3 % 2` is -1, which also
    // counts as true, so the left side is shifted like the right. Column 1, row 0 gives side 0.45
    // and high 0.52.
    const [side, high] = [column * 0.45, 0.26 + row * 0.52 + (column % 2 ? 0.26 : 0)];
    const corners = [0, 1, 2, 3, 4, 5].map((i) => (i * Math.PI) / 3);
    // Six corners at a distance of 0.262 make a hexagon. Touching ones would need steps of about
    // 0.393 and 0.454; the steps of 0.45 and 0.52 leave a seam in which the gold shows. `onDome`
    // bends the corners, so plates get narrower towards the sides.
    plates.push(corners.map((turn) => onDome(side + Math.cos(turn) * 0.262, high + Math.sin(turn) * 0.262)));
  }
}

const inner = plates.map((corners) => {
  const d = polygon(corners);
  // Corners 1 to 3 are at 60, 120 and 180 degrees, which makes the two edges at the upper left,
  // where the light comes from.
  const lit = corners.slice(1, 4).map(pair).join('L');
  return line(d, ink, 5) + shape(d, slant('#8a6ad8', '#45309a 45%', '#1c1250')) + line(`M${lit}`, '#c8a8ff', 4);
});
const rim = smooth('-244,58 -244,58 -120,74 0,78 120,74 244,58 244,58 250,88 226,104 120,118 0,122 -120,118 -226,104 -250,88');
const notches = [-196, -148, -98, -49, 0, 49, 98, 148, 196].map((x) => `M${x} 50L${x * 1.02} 130`).join('');

/**
 * The plates have to be clipped, because the lowest row reaches below the dome: high = -0.26 lies
 * at about y = 133, while the dome ends at 70. The rim comes last and hides the cut edge.
 */
export const shell =
  line(dome, ink, width * 2) +
  shape(dome, gold) +
  clipped(dome, inner.join('')) +
  shape(dome, shade('#0b0426')) +
  edge(dome, 'above', 7, '#ffffff70') +
  piece(rim, gold, { marks: line(notches, '#a5500c', 5), light: '#ffffffb0' });

/** Light between the plates, when the tortoise is hit and while it gathers its strength. */
export const glowing =
  shape(dome, 'none') + clipped(dome, plates.map((corners) => lines(polygon(corners), ['#5fffd0', 9], ['#f0fff8', 4])).join(''));

const crystal = (x: number, y: number, wide: number, high: number, lean: number) => {
  const [tip, left, right] = [
    [x + lean, y - high] as Point,
    [x - wide, y - high * 0.62 + 8] as Point,
    [x + wide + lean * 0.6, y - high * 0.68] as Point,
  ];
  const d = polygon([[x - wide * 0.8, y], left, tip, right, [x + wide * 0.9, y]]);
  // The point where the bright and the dark face meet, moved along with the lean. The dark face
  // reaches out to twice the width and is cut off by the clipping.
  const ridge: Point = [x + lean * 0.5 + wide * 0.15, y - high * 0.56];
  return (
    line(d, ink, width * 2) +
    shape(d, jade) +
    clipped(
      d,
      shape(polygon([ridge, tip, right, [x + wide * 2, y], [x + wide * 0.2, y]]), '#0a6a7a70') +
        shape(polygon([left, tip, ridge]), '#ffffff90'),
    ) +
    edge(d, 'above', 4, '#ffffffa0')
  );
};
/** Crystals that have grown on its back like a mountain. */
export const mountain =
  crystal(-104, -120, 24, 96, -34) +
  crystal(96, -124, 24, 92, 34) +
  crystal(-58, -140, 28, 146, -22) +
  crystal(56, -140, 26, 128, 24) +
  crystal(-2, -146, 34, 196, 2);

// The seal consists of two chains and a lock.

const link = ([x, y]: Point, [toX, toY]: Point, i: number) => {
  // A link reaches from -0.124 to 0.93 of the step to the next point (0.62 times -0.2 and 1.5), so
  // it slightly overlaps the following one, which begins at 0.876.
  const [dx, dy] = [(toX - x) * 0.62, (toY - y) * 0.62];
  const d = `M${pair([x - dx * 0.2, y - dy * 0.2])}L${pair([x + dx * 1.5, y + dy * 1.5])}`;
  // Even links are seen from the front, wide and with a dark hole. Odd ones are seen from the
  // edge, thin and with a bright line.
  const size = i % 2 ? 12 : 22;
  return (
    lines(d, [ink, size + 9], [i % 2 ? '#8892b4' : '#c9d1ea', size]) +
    (i % 2 ? '' : line(d, ink, 7)) +
    (i % 2 ? line(d, '#ffffff90', 3) : '')
  );
};
const run = (from: Point, by: Point, to: Point) => {
  const count = 17;
  const point = (i: number): Point => {
    const t = i / count;
    // Weights of a quadratic curve, which add up to 1. The chain begins at `from`, ends exactly at
    // `to` because the last link runs to i = 17, and is only pulled towards `by`.
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
    return [a * from[0] + b * by[0] + c * to[0], a * from[1] + b * by[1] + c * to[1]];
  };
  const links = Array.from({ length: count }, (_, i) => [i, link(point(i), point(i + 1), i)] as const);
  // Paints all even links first and the odd ones over them, so every thin link seems to hold its
  // two neighbours.
  return [...links.filter(([i]) => i % 2 === 0), ...links.filter(([i]) => i % 2)].map(([, drawing]) => drawing).join('');
};
const lockBody = smooth('-58,-34 -58,-34 58,-34 58,-34 62,30 40,66 0,82 -40,66 -62,30');
const keyhole = smooth(at(0, 14, '0,-20 14,-12 12,4 18,30 18,30 -18,30 -18,30 -12,4 -14,-12'));
export const chains = run([-232, 74], [-60, -50], [140, -116]) + run([232, 74], [60, -50], [-140, -116]);
export const lock =
  lines('M-34 -32L-34 -62Q-34 -96 0 -96Q34 -96 34 -62L34 -32', [ink, 30], ['#c9d1ea', 18]) +
  line('M-37 -34L-37 -62Q-37 -94 -6 -98', '#ffffff', 5) +
  piece(lockBody, gold, { marks: lines(lockBody, ['#a5500c', 22], ['#fff0a0', 12]) }) +
  shape(keyhole, ink) +
  shape(smooth(at(0, 16, '0,-14 9,-8 8,4 12,24 -12,24 -8,4 -9,-8')), '#ff4a5a') +
  oval(-30, -18, 8, 5, '#ffffffc0');
export const rock = piece(
  polygon([
    [-22, -10],
    [0, -22],
    [22, -8],
    [16, 16],
    [-12, 20],
  ]),
  slant('#dfe4f2', '#98a2c0 45%', '#525a7c'),
);
export const splinter = piece(
  polygon([
    [-10, 20],
    [-4, -26],
    [12, -6],
    [10, 18],
  ]),
  jade,
  { rim: `${palette.rim}60` },
);
