import { bulge, piece, star } from '#art/cannons/parts';
import { spread } from '#art/cannons/spread';
import { across, line, oval, smooth } from '#art/draw';

/** Northern lights. */
export default spread(
  7,
  piece(
    smooth('0,-7 50,-17 110,-22 166,-14 158,-4 168,6 150,10 110,17 50,15 0,7'),
    across('#2a3ad8', '#2ae0c0 40%', '#b8ff8a 65%', '#ff9af0'),
  ) + line('M18 -6L140 -12M18 0L150 -1M18 6L134 9', '#ffffffa0', 2.6),
  piece(star(28, -10, 30), bulge('#e8f8ff')) + oval(28, -9, 8, 8, '#6af0d0'),
  { from: 90, to: -6, last: 0.74 },
);
