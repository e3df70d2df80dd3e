import { gold, piece } from '#art/cannons/parts';
import { feathered } from '#art/cannons/plumage';
import { across, line, smooth } from '#art/draw';

/** An angel's wing, white with golden tips. */
export default feathered(
  piece(
    smooth('0,-9 40,-17 84,-16 112,-6 122,4 122,4 104,13 70,16 30,14 0,9'),
    across('#9cc0f0', '#ffffff 50%', '#ffffff 72%', '#ffd96a'),
  ) + line('M20 0Q70 -5 108 3', '#8fb0dc', 2.4),
  gold,
  '#3fc8ff',
);
