/*
 * Describes one cannon as an object of drawings, built once when the module loads and handed to
 * cannon. Each part joins its pieces with +, and that order is the stacking order: at the top of
 * the barrel the dark oval goes down before the blue one, which is 2.4 smaller in x, so a dark rim
 * stays visible.
 */
import { cannon } from '#art/cannons/cannon';
import { circle } from '#art/cannons/fan';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, gold, ink, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spin } from '#art/cannons/ways';
import { across, line, oval, polygon, slant, smooth } from '#art/draw';

/**
 * Shared by the last piece of side and two of the three barrel columns, so a change here recolours
 * them together. The short line inside housing spells the same colour out for itself.
 */
const leather = '#8a4a2a';

/** A captain's spyglass and compass, with a rolled-up map. */
export default cannon({
  light: shots[10231].light,
  muzzle: 114,
  way: spin,
  side:
    piece(smooth('12,16 70,-28 88,-6 30,40'), slant('#fffbe8', '#f2d8a0')) +
    line('M34 12Q48 14 52 2Q64 2 66 -10', '#e2503c', 3.6) +
    line('M58 -18L64 -12M64 -18L58 -12', '#e2503c', 3.6) +
    piece(smooth('68,-32 78,-34 92,-14 92,-2 84,-2 70,-20'), bulge(leather)),
  barrel:
    column('17,-40 17,-40 18,4 18,4 0,12', leather) +
    column('21,-72 21,-72 21,-30 21,-30 0,-28', gold) +
    column('26,-104 26,-104 25,-62 25,-62 0,-60', leather) +
    band(-66, 27, 8) +
    band(-34, 23, 7) +
    knob(0, -108, 27.8, 9, round(gold)) +
    oval(0, -107, 22, 6.4, ink) +
    oval(0, -106.6, 19.6, 4.8, across('#ffffff', '#6ad8ff 40%', '#2a7ae0')),
  housing: knob(0, 8, 43.6, 40.6, bulge(gold)) + knob(0, 8, 31, 28.6, bulge('#fff4d8')) + circle(8, line('M0 -19L0 -14', '#8a4a2a', 3.4)),
  core: piece(polygon('0,-16 6,8 -6,8'), '#f0343c', 2.2) + piece(polygon('0,32 6,8 -6,8'), '#3a7ae8', 2.2) + knob(0, 8, 2.8, 2.8, gold),
});
