import { gold, piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** Purple fire on a golden arm. */
export default along(
  7,
  piece(
    smooth('0,-9 44,-20 66,-34 66,-34 70,-18 96,-20 126,-36 126,-36 124,-14 158,-10 158,-10 126,6 130,22 130,22 94,12 66,20 30,14 0,9'),
    across('#3a1aa0', '#8a4af8 45%', '#f0c0ff'),
  ) + line('M14 0Q70 -10 130 -10', '#ffe0ffb0', 3),
  gold,
  '#a05aff',
);
