import { knob } from '../../../../tools/art/cannons/inked';
import { bulge, gold, piece } from '../../../../tools/art/cannons/parts';
import { feathered } from '../../../../tools/art/cannons/plumage';
import { across, line, smooth } from '../../../../tools/art/draw';

/** Golden feathers heavy with coins. */
export default feathered(
  piece(smooth('0,-9 40,-18 84,-18 112,-10 112,-10 100,2 112,12 112,12 70,17 30,14 0,9'), across('#c8203a', '#ffb02a 35%', '#fff0a0')) +
    line('M12 0L96 0', '#b0501a', 2.6) +
    knob(118, 0, 13, 13, bulge(gold)) +
    piece('M113 -5L123 -5L123 5L113 5Z', '#a8400a', 1),
  '#e2303c',
  '#3fe0a0',
);
