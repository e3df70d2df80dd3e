import { piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** Striped white fur, with jade at the wrist. */
export default along(
  8,
  piece(
    smooth('0,-11 40,-22 88,-21 118,-34 118,-34 116,-16 150,-8 150,-8 116,7 120,23 120,23 84,17 40,20 0,11'),
    across('#a8c0e8', '#ffffff 45%'),
  ) + line('M34 -20L46 -2M62 -20L70 -2M90 -19L96 -3M46 19L56 5M76 16L82 4', '#2a2a44', 6.4),
  '#ffffff',
  '#3fe0b0',
);
