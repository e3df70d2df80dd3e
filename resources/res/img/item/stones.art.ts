/*
 * Draws the stones and the jade as bare markup, which the export wraps in `icon`, mostly with a
 * glint on top. `cluster` is the only drawing with a colour parameter and serves two items. The
 * others are constants, layered from the dark or plain body up to the highlights. Coordinates are
 * centred on (0, 0), with y growing downwards.
 */
import { ball, blend, glow, line, lines, oval, place, shape, smooth } from '#art/draw';
import { glint, icon, ink, thing } from '#art/items';
import { shard } from '#art/treasure';

/**
 * The two leaning crystals come first, so the tall middle one stands in front. The rock is last
 * and covers whatever reaches down into it. Its colour is blended from the crystal's, so a new
 * colour tints the rock as well.
 */
const cluster = (colour: string) =>
  place(-18, 6, shard(colour, 11, -24, 26), { angle: -24 }) +
  place(19, 8, shard(colour, 10, -20, 24), { angle: 26 }) +
  place(1, 0, shard(colour, 15, -40, 32)) +
  thing('-32,30 -20,22 -8,28 4,22 16,28 30,24 34,34 22,41 -22,41 -34,38', blend(colour, '#5a4a6a', 0.62), 3.2);

/**
 * The path holds an outer circle of radius 28 and an inner one of radius 11, drawn in opposite
 * directions. Under SVG's default fill rule this leaves the middle open; with both in the same
 * direction the hole would be filled. Half of the dark line's 7 stays visible along both edges.
 */
const ring = (d: string) => line(d, ink, 7) + shape(d, ball('#eaffe0', '#5fd88a 45%', '#137a4a'));
/**
 * Both cords come before the ring in `jade`, so their ends at y -26 and 22 disappear behind it.
 */
const cord = (d: string) => lines(d, [ink, 8.6], ['#f0503a', 4.4]);

/** A jade ring on a cord with a tassel. */
const jade =
  cord('M-5 -26Q-9 -42 0 -42Q9 -42 5 -26') +
  cord('M0 22L0 30') +
  thing('-6,28 6,28 9,43 9,43 -9,43 -9,43', '#f0503a', 2.8) +
  line('M-3 34L-4 41M2 34L3 41', '#8a1210', 1.8) +
  ring('M-28 -3A28 28 0 1 1 28 -3A28 28 0 1 1 -28 -3ZM-11 -3A11 11 0 1 0 11 -3A11 11 0 1 0 -11 -3Z') +
  line('M-19 -9Q-14 -21 -2 -22', '#ffffffd0', 4.4) +
  line('M13 14Q20 8 21 -1', '#ffffff70', 3);

/** A dark stone that glows inside. */
const soul =
  thing('-6,-42 16,-36 34,-16 36,10 20,34 -8,41 -30,30 -38,4 -28,-24', '#4a3a78') +
  oval(0, 0, 30, 30, glow('#ff8af0c0', '#c03af070 55%', '#c03af000')) +
  shape(smooth('0,26 -15,16 -16,0 -7,-10 -6,-22 -6,-22 6,-14 9,-2 13,-8 13,-8 18,6 13,20'), '#ff5ac8') +
  shape(smooth('0,22 -8,14 -7,4 1,-6 1,-6 8,8 7,17'), '#ffe0fa') +
  line('M-24 -18L-14 -28', '#ffffffa0', 4);

/** A cut emerald with eight corners. */
const emerald =
  thing('-18,-36 -18,-36 18,-36 18,-36 34,-20 34,-20 34,20 34,20 18,36 18,36 -18,36 -18,36 -34,20 -34,20 -34,-20 -34,-20', '#2fd06a') +
  shape('M-11 -21L11 -21L20 -12L20 12L11 21L-11 21L-20 12L-20 -12Z', '#b4ffca90') +
  line('M-16 -32L-11 -21M16 -32L11 -21M30 -18L20 -12M30 18L20 12M16 32L11 21M-16 32L-11 21M-30 18L-20 12M-30 -18L-20 -12', '#0c6a34a0', 2) +
  line('M-14 -8L-6 -16', '#ffffffe0', 5);

/** Dark ore with veins of metal. */
const carbite =
  thing('-30,-22 -8,-38 20,-34 20,-34 38,-10 34,20 34,20 10,38 -20,34 -20,34 -38,10', '#4a5468') +
  shape('M-30 -22L-8 -38L20 -34L4 -12L-18 -8Z', '#ffffff3a') +
  shape('M4 -12L20 -34L38 -10L34 20L12 14Z', '#0a102450') +
  line('M-34 8L-16 -6L2 6L16 -8L34 2', '#8af0ff', 4) +
  line('M-10 30L4 18L22 26', '#8af0ff', 3.2);

/**
 * `item_10025` and `item_10104` differ only in the colour given to `cluster`, violet or blue, so a
 * change to its shape alters both.
 */
export default {
  /** The stones for forging the time cannon. */
  item_10025: icon(cluster('#b45aff') + glint(9, -24, 8)),
  item_10026: icon(carbite + glint(18, -18, 7)),
  item_10027: icon(emerald + glint(20, -22, 8)),
  /** The jade, the reinforced stone and the soul stone. */
  item_10005: icon(jade),
  item_10104: icon(cluster('#3fb8ff') + glint(9, -24, 8)),
  item_10743: icon(soul + glint(24, -20, 7)),
};
