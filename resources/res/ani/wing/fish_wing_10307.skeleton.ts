import { bulge, gold, piece, star } from '#art/cannons/parts';
import { feathered } from '#art/cannons/plumage';
import { across, dots, smooth } from '#art/draw';

/** Feathers like the night sky, with a star at every tip. */
export default feathered(
  piece(smooth('0,-9 40,-16 84,-14 112,-2 112,-2 84,14 40,15 0,9'), across('#1a1a6a', '#3a3ad8 45%', '#a05af8')) +
    dots('34,-4 52,6 66,-6 82,3', '#ffffff', 4) +
    piece(star(116, -2, 15), bulge('#ffe94a'), 2.6),
  gold,
  '#8a6aff',
);
