import { knob } from '#art/cannons/inked';
import { bulge, gold, piece } from '#art/cannons/parts';
import { feathered } from '#art/cannons/plumage';
import { across, line, smooth } from '#art/draw';

/** Golden feathers with coins. */
export default feathered(
  piece(smooth('0,-9 40,-18 84,-18 112,-10 112,-10 100,2 112,12 112,12 70,17 30,14 0,9'), across('#c8203a', '#ffb02a 35%', '#fff0a0')) +
    line('M12 0L96 0', '#b0501a', 2.6) +
    knob(118, 0, 13, 13, bulge(gold)) +
    piece('M113 -5L123 -5L123 5L113 5Z', '#a8400a', 1),
  '#e2303c',
  '#3fe0a0',
);
