import { piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** Rose petals that end in hearts. */
export default spread(
  7,
  piece(
    smooth('0,-5 40,-14 84,-30 112,-34 130,-20 124,0 124,0 130,20 112,34 84,30 40,14 0,5'),
    across('#b8104a', '#ff4a8a 45%', '#ffc0dc'),
  ) + line('M10 0L112 0M50 -8Q76 -14 100 -20M50 8Q76 14 100 20', '#a0104aa0', 2.6),
  boss('#ff3a72'),
);
