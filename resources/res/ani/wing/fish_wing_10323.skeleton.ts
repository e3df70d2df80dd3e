/*
 * Draws one sail with a red stripe, a mast and a gold knob, then repeats it through `spread`.
 */
import { knob } from '#art/cannons/inked';
import { gold, piece, round } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { clipped, down, line } from '#art/draw';

/**
 * Serves as both the filled piece and the clip for the stripe.
 */
const sail = 'M6 6L140 -2Q122 26 130 62Q78 74 22 54Q26 30 6 6Z';

/** A ship's sails, full of wind. */
export default spread(
  4,
  piece(sail, down('#fffbee', '#f2dcb4')) +
    clipped(sail, line('M0 30Q70 44 150 26', '#e2303c', 12)) +
    piece('M-4 -5L150 -6L150 4L-4 6Z', round('#a8622a')) +
    knob(152, -1, 4.4, 4.4, gold),
  boss('#e2303c', '#a8622a'),
  { from: 66, to: -26, last: 0.72 },
);
