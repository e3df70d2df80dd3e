import { piece } from '#art/cannons/parts';
import { feathered } from '#art/cannons/plumage';
import { across, smooth } from '#art/draw';

/** A swan's wing, with a heart on every feather. */
export default feathered(
  piece(
    smooth('0,-9 40,-18 84,-18 116,-8 128,4 128,4 104,14 70,17 30,14 0,9'),
    across('#ffa0c8', '#ffffff 45%', '#ffffff 75%', '#ffd0e4'),
  ) + piece(smooth('84,-2 92,-14 104,-12 102,-2 102,-2 104,8 92,10'), '#ff4a8a', 1.6),
  '#ffb0d0',
  '#ff2a62',
);
