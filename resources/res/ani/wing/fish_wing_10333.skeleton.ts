import { piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, down, shape, smooth } from '#art/draw';

/** Fire that burns on black bones. */
export default along(
  6,
  piece(
    smooth('20,8 34,-20 30,-44 30,-44 58,-26 72,-56 72,-56 86,-26 110,-44 110,-44 116,-16 152,-22 152,-22 138,4 110,14 60,16'),
    across('#e2201a', '#ff8a1f 45%', '#ffe26a'),
  ) +
    shape(smooth('36,6 50,-16 66,-8 76,-30 88,-8 108,-20 110,-2 130,-6 108,9 60,11'), '#fff0a0c0') +
    piece(smooth('0,-8 60,-4 126,2 162,10 162,10 120,16 60,15 0,9'), down('#8a7a9a', '#2a1a34')),
  '#3a2a44',
  '#ffb02a',
  { from: 60, to: -40 },
);
