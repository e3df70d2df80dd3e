/*
 * Draws the carnival's items from layered SVG strings, mostly an ink outline first, then the fill,
 * then bands and highlights. Small pieces are drawn around their own origin and reused: the
 * hourglass takes one bulb and one cap twice, and the bowl scatters one grain shape six times. The
 * exports shift or tilt the finished drawings and add a glint outside that tilt, so a piece can be
 * changed without touching its place in the icon.
 */
import { ball, clipped, dots, down, line, lines, oval, place, polygon, shape, slant, smooth } from '#art/draw';
import { heart, love } from '#art/heart';
import { glint, gold, icon, ink, post, thing } from '#art/items';

/**
 * The shape is the same above and below its middle, so it closes both ends of the hourglass
 * without being flipped. At y 39 it reaches from 34 to 44 and hides the ends of the rods at 36.
 */
const cap = thing('-27,-5 -27,-5 27,-5 27,-5 31,0 27,5 27,5 -27,5 -27,5 -31,0', gold, 3);
/**
 * The sand is clipped to the heart, so its path may run far past the glass and only its surface
 * needs care. In the upper bulb the surface falls from -3 at the sides to 0.5 in the middle, a
 * funnel. The lower bulb is flipped, so its edge from -7 to -0.5 becomes a heap that is highest in
 * the middle.
 */
const bulb = (sand: string) =>
  line(heart(16), ink, 6.4) +
  shape(heart(16), down('#fff0fa', '#ffc8e4')) +
  clipped(heart(16), shape(sand, down('#ff8ab8', '#f0245a'))) +
  line('M-13.4 -6Q-14 -11.6 -9 -12.6', '#ffffff', 3);

/** An hourglass made of two hearts. */
const hourglass =
  lines('M-24 -36L-24 36M24 -36L24 36', [ink, 8], ['#c86af0', 3.8]) +
  place(0, -15, bulb('M-30 -3Q0 4 30 -3L30 30L-30 30Z')) +
  `<g transform="translate(0 15) scale(1 -1)">${bulb('M-30 -30L30 -30L30 -7Q0 6 -30 -7Z')}</g>` +
  line('M0 -6L0 16', '#f0245a', 3) +
  place(0, -39, cap) +
  place(0, 39, cap);

/**
 * The grain turns around its own middle and then moves to x and y. The bowl is painted after the
 * grains and covers their lower ends.
 */
const grain = (x: number, y: number, angle: number, colour: string) =>
  place(x, y, thing('0,-8 4.6,-2 4,5 0,7 -4,5 -4.6,-2', colour, 2), { angle });
/** A bowl of seeds with a berry. */
const food =
  thing('-32,0 -27,-17 -13,-27 13,-27 27,-17 32,0', '#f0a034') +
  grain(-22, -8, -50, '#ffe08a') +
  grain(-17, -19, -30, '#fff2c0') +
  grain(-8, -9, 20, '#ffd05a') +
  grain(8, -10, -24, '#fff2c0') +
  grain(18, -18, 34, '#ffd05a') +
  grain(23, -8, 60, '#ffe08a') +
  place(0, -27, love(13)) +
  thing('-35,-3 -35,-3 35,-3 35,-3 32,18 20,33 20,33 -20,33 -20,33 -32,18', '#5ac8f0') +
  thing('-39,-7 -39,-7 39,-7 39,-7 39,3 39,3 -39,3 -39,3', '#a8ecff', 3) +
  place(0, 17, shape(heart(8.6), '#ffffff')) +
  thing('-18,33 -18,33 18,33 18,33 20,40 20,40 -20,40 -20,40', '#3a9ad0', 3);

/**
 * Two nested hearts, each with its ink line below its fill, leave a gold rim around the stone. The
 * facet lines run out to x 40 and need the clip to end at the stone's edge.
 */
const ruby =
  line(heart(34), ink, 8) +
  shape(heart(34), ball('#fff6b0', '#ffc62e 50%', '#b8640a')) +
  line(heart(25), ink, 4) +
  shape(heart(25), slant('#ffb0c8', '#f0245a 45%', '#8a0430')) +
  clipped(heart(25), line('M-40 -4L-14 -4L0 -12L14 -4L40 -4M-14 -4L0 25L14 -4M-14 -4L-14 -30M14 -4L14 -30', '#ffc0d8b0', 2.6)) +
  line('M-21 -8Q-21 -17 -13 -18', '#ffffff', 4);
const crown = thing('-13,10 -13,10 -17,-8 -17,-8 -7,0 0,-13 0,-13 7,0 17,-8 17,-8 13,10 13,10', gold, 3) + dots('0,3', '#ff3a6a', 7);

/**
 * Line and fill share this outline. Its top and bottom edges are later covered by the gold bands.
 */
const rosy = polygon('-15,-24 0,-27 15,-24 21,26 0,30 -21,26');
/** A barrel of pink crystal. */
const barrel =
  line(rosy, ink, 7) +
  shape(rosy, slant('#ffffff', '#ff9ad0 40%', '#d82a80')) +
  line('M-5 -24L-7 31M6 -24L8 30M-16 -4L-6 4L8 -6L18 4', '#ffffffb0', 2.6) +
  post('-25,18 0,22 25,18 25,18 26,32 26,32 0,37 -26,32 -26,32', gold, 3) +
  post('-14,-22 -14,-22 -22,-38 -22,-38 22,-38 22,-38 14,-22 14,-22 0,-18', gold, 3) +
  oval(0, -38, 25, 9.4, ink) +
  oval(0, -38, 22, 6.8, ball('#fffbd0', gold, '#b8640a')) +
  oval(0, -37.4, 14, 3.6, '#9a1a5a');

/**
 * The width is what shows outside the shape. The stroke is twice as wide because the fill, painted
 * afterwards, covers its inner half: 3.4 gives a stroke of 6.8.
 */
const white = (points: string, width = 3.4) => {
  const d = smooth(points);
  return line(d, ink, width * 2) + shape(d, down('#ffffff', '#ffffff 45%', '#ffd9e9'));
};
/**
 * The neck follows the body so that its outline stays visible where the two overlap. Beak, eye and
 * crown come later still, on top of the head.
 */
const swan =
  white('-30,10 -12,-2 8,0 24,-6 42,-10 42,-10 38,4 44,10 44,10 28,30 2,37 -20,32') +
  white('-24,22 -32,6 -26,-8 -14,-18 -12,-26 -18,-30 -27,-26 -31,-30 -26,-38 -14,-39 -4,-32 -3,-20 -12,-8 -14,4 -8,18') +
  thing('-28,-34 -28,-34 -42,-27 -42,-27 -27,-25', '#ffa02a', 2.8) +
  oval(-20, -32, 2.4, 2.8, ink) +
  line('M4 12Q16 16 28 8M2 20Q14 25 27 17', '#f0a0c8', 3.2) +
  place(-13, -44, thing('-8,5 -8,5 -10,-6 -10,-6 -4,-1 0,-8 0,-8 4,-1 10,-6 10,-6 8,5 8,5', gold, 2.4), { angle: 8, scale: 0.9 });

/** The items that the carnival's games need, and three parts of its cannon. */
export default {
  item_10751: icon(place(0, 0, hourglass, { angle: 12, scale: 0.96 }) + glint(30, -18, 7)),
  item_10752: icon(place(0, 3, food) + glint(28, -24, 7)),
  item_10754: icon(place(0, 7, ruby) + place(0, -24, crown) + glint(26, -16, 8)),
  item_10755: icon(place(0, 3, barrel, { angle: 14 }) + glint(27, 6, 7)),
  item_10756: icon(place(-1, 5, swan) + glint(24, -22, 8)),
};
