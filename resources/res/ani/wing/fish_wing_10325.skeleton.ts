import { piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, polygon } from '#art/draw';

/** Bolts of lightning. */
export default spread(
  6,
  piece(
    polygon('0,-7 58,-20 52,-5 112,-18 104,-4 160,-2 92,16 98,4 40,16 46,5 0,8'),
    across('#2a4af0', '#4ad8ff 38%', '#fffbb0 58%', '#ffb01a'),
  ),
  boss('#ffe23c', '#3a5ad8'),
  { from: 86, to: -30, last: 0.74 },
);
