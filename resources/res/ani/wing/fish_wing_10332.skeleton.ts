import { bulge, ink, piece } from '#art/cannons/parts';
import { spread } from '#art/cannons/spread';
import { across, oval, shape, smooth } from '#art/draw';

/** A ghost's sheet, for Halloween. */
export default spread(
  5,
  piece(
    smooth('0,-12 60,-20 120,-18 150,-4 150,-4 132,2 142,18 142,18 116,14 112,34 112,34 92,20 76,38 76,38 62,22 36,28 0,12'),
    across('#6a5ab8', '#c8d8ff 45%', '#f4fff0'),
  ) +
    oval(84, -4, 6, 8, ink) +
    oval(104, -4, 6, 8, ink) +
    oval(94, 10, 5, 4, ink),
  piece(smooth('26,-38 44,-34 52,-14 46,10 28,18 10,10 6,-14 12,-34'), bulge('#ff8a1f')) +
    shape('M16 -14L26 -14L22 -24ZM32 -14L42 -14L36 -24ZM14 -4Q28 4 44 -4Q38 12 28 10Q18 12 14 -4Z', '#5a1a04'),
  { from: 66, to: -36 },
);
