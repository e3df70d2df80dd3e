/*
 * Composes a cannon from a pink shell and a cream barrel wound with coloured bands. The grooves on
 * the shells are half-transparent lines laid over the filled outlines.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gem, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line, smooth } from '#art/draw';

const pink = '#ff7aa8';
const cream = '#ffe2b8';
/**
 * Heights of the bands, from the muzzle down to the base. The index also sets the size: the widths
 * are 21, 24.6, 28.2 and 31.8, which follows the widening barrel, and the colours alternate from
 * pink.
 */
const coil = [-74, -56, -37, -17];

/** A scallop with its pearl. The barrel is a sea snail's shell. */
export default cannon({
  light: shots[2].light,
  muzzle: 112,
  side:
    piece(smooth('8,-6 30,-40 44,-48 54,-36 66,-34 68,-18 78,-8 70,6 72,20 58,26 46,38 12,26'), bulge(pink)) +
    line('M22 0L48 -38M26 6L64 -22M28 13L68 4M26 20L56 25', '#a01e58b0', 2.8),
  barrel:
    column('17,-90 17,-90 24,-40 31,4 31,4 0,14', cream) +
    coil.map((y, i) => band(y, 21 + i * 3.6, 12 + i * 1.6, i % 2 ? cream : pink)).join('') +
    mouth(-112, 28, cream, '#ff3c8a'),
  housing:
    piece(smooth('-42,16 -38,-10 -20,-28 0,-32 20,-28 38,-10 42,16 28,40 14,44 14,52 14,52 -14,52 -14,52 -14,44 -28,40'), bulge(pink)) +
    line('M0 44L0 -26M-6 42L-18 -20M6 42L18 -20M-12 40L-33 -2M12 40L33 -2', '#a01e5890', 2.8),
  core: gem(18, '#d8b0ff'),
});
