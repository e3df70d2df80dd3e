/*
 * Puts together pictures of gold and diamonds out of heaps, a sack and a chest. Each picture is a
 * joined string in which later parts cover earlier ones, so the order of the terms decides what
 * lies in front. The number given to goods is smaller for the large chest drawings (0.46 to 0.5)
 * than for the others (0.86 to 1.1).
 */
import { ball, blend, line, oval, place, shape, smooth } from '#art/draw';
import { gold, ink, star, thing } from '#art/items';
import { diamond, goods, heap, openChest } from '#art/treasure';

/**
 * The heap comes first, so the sack stands in front of it. The 90 after the blended colour is its
 * opacity, which works only while blend returns six hex digits.
 */
const sack =
  place(0, 14, heap(48, 10, 6)) +
  thing('-18,-46 -30,-60 -12,-58 0,-66 12,-58 30,-60 18,-46 44,-10 46,10 28,20 0,22 -28,20 -46,10 -44,-10', '#c8482a', 4) +
  thing('-22,-48 0,-42 22,-48 22,-38 0,-32 -22,-38', gold, 3) +
  oval(0, -6, 17, 17, ink) +
  oval(0, -6, 14, 14, ball('#fffbd0', `${gold} 50%`, '#c9760e')) +
  shape(smooth('-36,-6 -30,-20 -24,-26 -28,-12 -32,0'), `${blend('#c8482a', '#ffffff', 0.6)}90`) +
  place(0, -6, shape(star(9), '#a8560c')) +
  line('M-34 12Q-20 18 -8 17', '#5a140880', 3);

/** Draws diamonds. The tip of each is at its place. */
const diamonds = (...places: [x: number, y: number, scale?: number, angle?: number][]) =>
  places.map(([x, y, scale = 1, angle = 0]) => place(x, y - 38 * scale, diamond, { scale, angle })).join('');
/**
 * The outer two come first, so the upright one covers their inner edges. A tip at y -4 with scale
 * 0.8 puts the diamond's own origin at -4 - 38 * 0.8 = -34.4.
 */
const few = diamonds([-34, -4, 0.8, -14], [34, -4, 0.8, 14], [0, 2]);
/**
 * The upper row goes before the lower one, which then hides its tips.
 */
const many = diamonds([-24, -44, 0.7, -10], [24, -44, 0.7, 10], [0, -66, 0.62]) + few;

/** Gold and diamonds for sale, from a few pieces to more than a chest can hold. */
export default {
  gold_1: goods(heap(46, 30, 2), 0.96),
  gold_2: goods(heap(54, 44, 8), 0.94),
  gold_3: goods(heap(62, 60, 4), 0.94),
  gold_4: goods(place(0, -8, sack), 0.98),
  gold_5: goods(openChest, 0.5),
  gold_6: goods(openChest + place(-8, -6, heap(120, 24, 9)), 0.46),
  gold_7: goods(
    openChest +
      diamonds([-62, -96, 0.8, -18], [4, -116, 1.1], [66, -96, 0.8, 18]) +
      place(0, -2, heap(136, 34, 5)) +
      diamonds([-84, 8, 0.8, -12]),
    0.46,
  ),
  diamond_1: goods(diamonds([0, 0]), 1.1),
  diamond_3: goods(few, 1),
  diamond_4: goods(many, 0.92),
  diamond_5: goods(diamonds([-66, -2, 0.7, -20], [66, -2, 0.7, 20], [-44, -40, 0.7, -16], [44, -40, 0.7, 16]) + many, 0.86),
  diamond_6: goods(
    openChest +
      diamonds(
        [-74, -92, 0.9, -20],
        [74, -92, 0.9, 20],
        [-28, -116, 1, -8],
        [30, -114, 1, 8],
        [0, -92, 1.2],
        [-84, 6, 0.9, -14],
        [92, 6, 0.8, 12],
      ),
    0.48,
  ),
};
