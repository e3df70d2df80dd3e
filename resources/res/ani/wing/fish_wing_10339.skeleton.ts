import { knob } from '#art/cannons/inked';
import { bulge, gold, ink, piece, round } from '#art/cannons/parts';
import { spread } from '#art/cannons/spread';
import { down, line, oval } from '#art/draw';

/** Steam pipes with steam. */
export default spread(
  6,
  oval(146, -8, 15, 13, ink) +
    oval(158, 4, 13, 12, ink) +
    oval(146, -8, 12, 10, '#ffffff') +
    oval(158, 4, 10, 9, '#e8f2ff') +
    piece('M0 -9L112 -10L112 10L0 9Z', down('#ffe0a0', '#d8843a 50%', '#8a3a1a')) +
    piece('M108 -15L128 -18L128 18L108 15Z', down('#fff6c0', '#ffbb2c 50%', '#b8600a')) +
    piece('M40 -13L50 -13L50 13L40 13ZM76 -13L86 -13L86 13L76 13Z', round(gold), 2.4),
  knob(30, -8, 23.6, 25.6, bulge('#34384e')) +
    oval(30, -8, 15, 16, '#ffffff') +
    line('M30 -8L38 -18', '#e8303c', 4) +
    line('M20 -2L18 -1M21 -16L19 -18M30 -20L30 -22', ink, 2.6),
  { from: 80, to: -34, last: 0.7 },
);
