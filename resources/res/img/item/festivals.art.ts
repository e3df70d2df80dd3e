/*
 * Draws the festival items as layered SVG strings and wraps them as icons. The sceptre, the key
 * and the sword are placed with their own shift, tilt or scale in the exports, the gourd becomes
 * the emblem of a coin, and the capsule shows a creature drawn elsewhere. Cords and rods are one
 * path stroked twice, a wide ink stroke below a narrower coloured one: widths 14 and 8 leave 3
 * units of ink on each side. Keep the ink first in such pairs, or it would hide the colour.
 */
import { ball, clipped, line, lines, onBothSides, oval, place, shape, smooth } from '#art/draw';
import { octopus } from '#art/effects/emblems/animals';
import { coin, glint, gold, icon, ink, thing } from '#art/items';
import { spiritSword } from '#art/spiritSword';

/** A jade sceptre that grants wishes. Its head is a cloud. */
const sceptre =
  lines('M-24 36Q-20 6 0 -2Q16 -8 16 -22', [ink, 21], ['#2fae6a', 14]) +
  line('M-26 30Q-22 8 -2 -5Q8 -9 12 -17', '#b8ffd0', 3.4) +
  thing('-34,28 -16,34 -18,44 -36,40', gold, 3) +
  thing('-7,-12 6,-2 0,6 -13,-4', gold, 2.8) +
  thing('14,-12 -2,-10 -13,-18 -10,-30 0,-32 6,-42 20,-42 28,-34 38,-32 40,-20 32,-12 24,-10', '#4fd08a') +
  line('M3 -21Q-2 -26 4 -28M29 -20Q34 -25 28 -28M11 -33Q16 -38 21 -32', '#0f6a3a', 3.2) +
  oval(16, -22, 6.4, 6.4, ink) +
  oval(16, -22, 4, 4, '#ff5a6a');

/** A capsule with an unknown sea creature. */
const capsule = (() => {
  // The circle is made of two half arcs, because an SVG arc that ends where it starts draws
  // nothing. The lower part runs past the circle and must be clipped to it. Its upper edge sags
  // from y 6 at the sides to 12 in the middle, and the seam repeats that same curve, so change
  // both together. The creature is painted before this part, which hides whatever hangs below the
  // seam.
  const [whole, lower] = ['M-37 0A37 37 0 1 1 37 0A37 37 0 1 1 -37 0Z', 'M-40 6Q0 18 40 6L40 40L-40 40Z'];
  return (
    line(whole, ink, 8) +
    shape(whole, ball('#f2feff', '#a8ecff 60%', '#4fb0e8')) +
    place(0, 2, octopus, { scale: 0.56 }) +
    clipped(whole, shape(lower, ball('#ffb0c8', '#ff4a7a 45%', '#b80a3a')) + lines('M-40 6Q0 18 40 6', [ink, 8], ['#fff2c0', 3.4])) +
    line('M-27 -10Q-22 -25 -8 -29', '#ffffff', 5)
  );
})();

/**
 * The claw points straight up from its own origin, with the tip at y -13, and is then turned. The
 * token uses mirrored places and angles, 8 degrees for the inner pair and 26 for the outer, so the
 * claws fan outwards. The tip's base at y -6 lies within the pad, which leaves no gap.
 */
const claw = (x: number, y: number, angle: number) =>
  place(x, y, oval(0, 0, 5, 7, '#ffe08a') + shape('M-3 -6L0 -13L3 -6Z', '#fffbe0'), { angle });
/** A paw print on a tablet, the sign of warriors who have fought the festival's beast. */
const token =
  lines('M0 34L0 40', [ink, 14], ['#f0402e', 8]) +
  lines('M0 -36Q-8 -46 0 -46Q8 -46 0 -36', [ink, 6.4], ['#f0402e', 2.8]) +
  thing(
    '0,-39 10,-32 24,-33 30,-24 25,-16 27,22 27,22 14,36 14,36 -14,36 -14,36 -27,22 -27,22 -25,-16 -30,-24 -24,-33 -10,-32',
    '#e0953a',
  ) +
  thing('-18,-20 0,-26 18,-20 18,-20 19,18 19,18 10,28 10,28 -10,28 -10,28 -19,18 -19,18 -18,-20', '#1f7a6a', 2.8) +
  shape(smooth('0,2 9,7 13,16 6,21 0,19 -6,21 -13,16 -9,7'), '#ffe08a') +
  claw(-13, 2, -26) +
  claw(-5, -6, -8) +
  claw(5, -6, 8) +
  claw(13, 2, 26);

/** The key to the winter's treasure chests. */
const key =
  lines('M0 -4L0 38M0 26L14 26M0 36L11 36', [ink, 14], [gold, 7.4]) +
  line('M-2 2L-2 36', '#fff6c0', 2.4) +
  thing('0,-42 13,-39 24,-28 24,-14 13,-4 0,-1 -13,-4 -24,-14 -24,-28 -13,-39', gold) +
  oval(0, -21, 12.6, 12.6, ink) +
  oval(0, -21, 9.8, 9.8, ball('#ffffff', '#5ad0ff 45%', '#1a6ac8')) +
  onBothSides(thing('20,-34 34,-40 34,-40 32,-22 24,-18', gold, 2.8)) +
  thing('-10,0 -10,0 10,0 10,0 10,8 10,8 -10,8 -10,8', '#ffdc5a', 2.8);

/** A gourd, which stands for good luck. */
const gourd =
  lines('M0 -18Q-1 -25 5 -26', [ink, 6], ['#5ab03a', 3]) +
  thing('0,-19 8,-16 9,-8 6,-3 14,4 15,13 8,21 0,22 -8,21 -15,13 -14,4 -6,-3 -9,-8 -8,-16', '#ffc62e', 2.8) +
  line('M-7 -3Q0 1 7 -3', '#d8241f', 4.4) +
  line('M-9 9Q-9 14 -5 17', '#fffbd0', 3);

/** The items of festivals. */
export default {
  item_10594: icon(place(0, -1, sceptre) + glint(-14, -28, 7)),
  /** The warrior token, the treasure key and the fortune points. */
  item_10595: icon(token + glint(24, -30, 7)),
  item_10596: icon(place(-1, 0, key, { angle: 32, scale: 0.86 }) + glint(4, -30, 7)),
  item_10597: icon(coin('#f0402e', gourd) + glint(24, -22, 7)),
  item_10803: icon(capsule),
  item_10807: icon(place(-4, 4, spiritSword, { angle: 40, scale: 0.42 }) + glint(28, -6, 8)),
};
