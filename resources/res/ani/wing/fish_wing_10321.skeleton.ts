/*
 * Lays seven long curling feathers over a wide arc and five shorter ones over a similar arc closer
 * in, then sets a golden crest on the boss.
 */
import { gold, piece, round } from '#art/cannons/parts';
import { boss } from '#art/cannons/spread';
import { row, wing } from '#art/cannons/wing';
import { across, line, oval, polygon, smooth, tube } from '#art/draw';

/**
 * The third number of each point is the thickness, which shrinks to 3 at the end. The tip bends
 * back on itself, and the blue eye at 136,-22 sits inside that hook.
 */
const curl = smooth(tube('0,0,9 50,-4,13 100,-4,13 136,-14,10 152,-34,7 142,-50,5 128,-42,3'));

/** A phoenix's wing. */
export default wing(
  [
    ...row(
      7,
      piece(curl, across('#d81a3a', '#ff6a1f 40%', '#ffd23c 80%', '#fffbd0')) +
        line('M10 0Q80 -6 128 -14', '#fff0a0', 3) +
        oval(136, -22, 7, 7, '#2ad0e0'),
      { at: [44, -44], angle: 94, scale: 1.02 },
      { at: [26, 4], angle: -14, scale: 0.8 },
    ),
    ...row(
      5,
      piece(smooth('0,-8 40,-16 84,-12 108,0 108,0 84,12 40,14 0,8'), across('#ff3a5a', '#ff9ac0 70%', '#ffffff')),
      { at: [40, -36], angle: 84, scale: 0.8 },
      { at: [26, 6], angle: -24, scale: 0.64 },
    ),
  ],
  boss('#2ad0e0') + piece(polygon('14,-30 12,-54 22,-44 30,-62 38,-44 48,-54 44,-30'), round(gold), 2.8),
);
