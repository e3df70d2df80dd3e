import { piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** A crane's raised wing, white with black tips. */
export default along(
  9,
  piece(
    smooth('0,-7 40,-16 100,-16 140,-6 156,3 156,3 128,12 70,15 0,8'),
    across('#ffd8d8', '#ffffff 25%', '#ffffff 66%', '#3a3a5a 72%', '#1a1a30'),
  ) + line('M14 0Q80 -3 140 2', '#a0a8c8', 2.4),
  '#ffffff',
  '#f0343c',
  { from: 92, to: -12, last: 0.66 },
);
