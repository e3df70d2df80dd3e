/*
 * Describes a cannon as layered drawings for its side, barrel and housing. The barrel points
 * towards negative y, and its lens is centred at -112, a little below the muzzle distance of 118.
 * Within the barrel the column comes first, then the bands, the lens and last the golden claws
 * that grip it from both sides.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, pair, piece, round } from '#art/cannons/parts';
import { ball, down, line, oval, polygon, slant } from '#art/draw';

const navy = '#3456b8';
/**
 * The housing paints this last, over its three nested plates; there is no separate core.
 */
const bolt = piece(polygon('8,-24 -16,12 -2,12 -9,42 18,2 4,2'), down('#ffffff', '#fff03c 40%', '#ffa01a'), 2.6);

/** The laser cannon, whose lens throws one long beam. */
export default cannon({
  light: '#6ff0ff',
  muzzle: 118,
  side:
    piece('M12 -22L52 -40L78 -28L84 6L70 42L46 52L12 40Z', slant('#8fb0ff', navy, '#182a78')) +
    piece('M52 -34L70 -25L75 5L63 36L50 42L58 6Z', round(gold), 2.4) +
    line('M24 -10L42 -18M26 8L46 4M24 26L42 32', '#6ff0ff', 4.4),
  barrel:
    column('15,-90 15,-90 18,-40 26,4 26,4 0,14', '#5fe8ff') +
    band(-34, 31, 11, navy) +
    band(-56, 28, 9) +
    band(-78, 26, 11, navy) +
    oval(0, -112, 27, 22, ink) +
    oval(0, -112, 23.6, 18.6, ball('#ffffff', '#d0ffff 30%', '#3fd8ff 65%', '#1a70e0')) +
    pair(piece('M12 -84Q34 -88 36 -112Q36 -130 24 -142Q27 -124 24 -110Q18 -96 8 -96Z', round(gold))),
  housing:
    piece(polygon('-22,-36 22,-36 46,-12 46,28 22,52 -22,52 -46,28 -46,-12'), slant('#8fb0ff', navy, '#182a78')) +
    piece(polygon('-17,-26 17,-26 35,-8 35,24 17,42 -17,42 -35,24 -35,-8'), round(gold)) +
    piece(polygon('-13,-18 13,-18 27,-4 27,20 13,34 -13,34 -27,20 -27,-4'), bulge('#203070'), 2) +
    bolt,
});
