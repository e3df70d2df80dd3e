/*
 * Draws the god's body, tail, hand, pearl and storm cloud as SVG strings. The body follows
 * `girth`, a list of half widths along a straight middle line, and `spikeScale` reads the same
 * list so that the flames on the back shrink with the body. Outlines are drawn before fills, which
 * cover their inner half.
 */
import { ball, clipped, dots, down, glow, line, oval, type Point, shade, shape, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { laid } from '../feathers';
import { gold, ink, ivory, piece, storm, width } from './look';

/**
 * `spikeScale` needs the places in this order, from right to left.
 */
const girth = [
  [30, 44],
  [-80, 52],
  [-200, 50],
  [-320, 43],
  [-430, 33],
  [-540, 21],
  [-640, 8],
] as const;
const trunk = smooth(tube(girth.map(([x, half]) => [x, 0, half])));
/**
 * The edge rises slowly towards the tail, from (30, 18) to (-630, 4), because the body gets
 * thinner there.
 */
const plateEdges = Array.from({ length: 21 }, (_, i): Point => [30 - i * 33, 18 - i * 0.7]);
/**
 * The two added corners close the belly at y = 70. That is below the widest half of 52, so the
 * clip to the trunk gives the belly its lower edge.
 */
const belly = smooth([...plateEdges, [-660, 70], [50, 70]]);
const plates = plateEdges.map(([x, y]) => `M${x - 16} ${y}Q${x - 34} ${y + 20} ${x - 24} 60`).join('');

/** His body is drawn lying flat to the left of his neck, with its back up. */
export const body =
  line(trunk, ink, width * 2) +
  shape(trunk, down('#fff6b0', '#ffc436 38%', '#b8580c')) +
  clipped(
    trunk,
    scales([-650, -58], [50, 30], 26, '#a8500c90') +
      shape(belly, down('#fffdf0', '#ffd9a0 50%', '#d08a4a')) +
      line(plates, '#a8500c', 4) +
      line(smooth(plateEdges, false), ink, 4),
  ) +
  clipped(trunk, line('M40 -36L-200 -40L-430 -25L-640 -4', '#ffffffa0', 8)) +
  shape(trunk, shade(ink));
export const sections = 15;
/**
 * 15 sections of 42 make 630, a little less than the trunk's length of 670.
 */
export const step = 42;

const plume = smooth(
  '20,0 0,-20 -34,-28 -70,-70 -70,-70 -72,-40 -96,-36 -142,-56 -142,-56 -122,-18 -176,-2 -176,-2 -124,14 -140,50 -140,50 -96,30 -72,36 -70,68 -70,68 -34,26 0,18',
);
export const tail = piece(plume, storm, {
  marks: line('M0 0L-150 -2M-4 -4Q-60 -20 -130 -48M-4 4Q-60 20 -130 44', '#5a1aa0a0', 6),
  light: '#ffd0ffc0',
});

export const spike = piece(smooth('24,-44 18,-74 -6,-96 -40,-106 -40,-106 -30,-78 -38,-44 -8,-36'), storm, { light: '#ffd0ffb0' });
/**
 * Takes the half width in the middle of a section as a share of 52, the greatest one. Section 0
 * lies at x = -21, between 44 and 52, and gets 47.7 / 52, about 0.92. The last section, 14, gets
 * about 0.23. A section after that would lie beyond the end of `girth`.
 */
export const spikeScale = (section: number) => {
  const x = -(section + 0.5) * step;
  // The pair below needs a neighbour before it, so the index is at least 1.
  const i = Math.max(
    1,
    girth.findIndex(([at]) => at <= x),
  );
  const [[x0, h0], [x1, h1]] = [girth[i - 1], girth[i]] as unknown as [Point, Point];
  return (h0 + ((h1 - h0) * (x - x0)) / (x1 - x0)) / 52;
};

/**
 * `long` stretches a finger only lengthwise. Its thickness and its root at -4 stay the same, so a
 * finger of any length joins the palm in the same way.
 */
const finger = (angle: number, long = 1) => {
  const lie = laid(0, 0, angle);
  const claw = smooth(
    lie(`${46 * long},-13 ${70 * long},-12 ${92 * long},4 ${100 * long},26 ${100 * long},26 ${76 * long},14 ${48 * long},13`),
  );
  const flesh = smooth(lie(`-4,-14 ${26 * long},-18 ${50 * long},-15 ${56 * long},0 ${50 * long},15 ${24 * long},17 -4,14`));
  // The flesh goes over the claw and hides its root: the claw starts at 46 and the flesh reaches
  // to 56, both times `long`.
  return piece(claw, ivory) + piece(flesh, gold);
};
/** A hand from above, with its wrist on the left. */
export const hand =
  finger(-58, 0.9) +
  finger(-20) +
  finger(16) +
  finger(52, 0.9) +
  piece(smooth('-70,-22 -40,-26 -14,-32 18,-26 26,0 18,26 -14,32 -40,26 -70,22'), gold, {
    marks: scales([-80, -34], [0, 34], 22, '#a8500c90'),
  }) +
  piece(smooth('-92,-26 -92,-26 -62,-32 -62,-32 -60,32 -60,32 -92,26 -92,26'), storm);

/**
 * The ink disc is 6 larger than the pearl on it, which leaves a ring as the outline.
 */
export const pearl =
  oval(0, 0, 71, 71, ink) +
  oval(0, 0, 65, 65, ball('#ffffff', '#c8fff4 28%', '#3fc8ec 62%', '#2248c8')) +
  dots('24,22 -10,36 38,-6', '#ffffffa0', 9) +
  oval(-20, -26, 21, 14, '#ffffffe0') +
  line('M-50 12Q-26 44 16 50', '#ffffff90', 7);
/**
 * It fades to nothing at its edge. As a drawing of its own it can swell and shrink while the pearl
 * keeps its size.
 */
export const shine = oval(0, 0, 150, 150, glow('#e0fffc70', '#7fe8ff48 45%', '#4fc8ff00'));

/**
 * Each puff is x, y and radius. The first eight form the back row. The last four lie lower, are
 * drawn over them and get darker colours through `i > 7`, so a new puff in the back row also moves
 * that limit. `cloud` draws the ink discs, 5 larger, before the puffs, so ink shows only around
 * the cloud as a whole.
 */
const puffs = [
  [-244, 14, 38],
  [-190, -12, 50],
  [-110, -4, 52],
  [-30, -14, 54],
  [50, -4, 54],
  [124, -14, 54],
  [196, -2, 48],
  [248, 18, 34],
  [-160, 30, 44],
  [-70, 38, 50],
  [30, 40, 52],
  [126, 34, 48],
] as const;
/** The storm cloud on which he rides. */
export const cloud =
  puffs.map(([x, y, r]) => oval(x, y, r + 5, r + 5, '#2a1670')).join('') +
  puffs
    .map(([x, y, r], i) => oval(x, y, r, r, ball('#ffffff', i > 7 ? '#cfc0ff 45%' : '#e8dcff 50%', i > 7 ? '#6a50d0' : '#9a88ec')))
    .join('') +
  puffs.map(([x, y, r]) => line(`M${x - r * 0.5} ${y - r * 0.1}q${r * 0.2} ${-r * 0.5} ${r * 0.6} ${-r * 0.5}`, '#ffffffb0', 5)).join('');
