/*
 * Draws a war drum cannon with a flared horn as the barrel and a drumstick as the side art. The
 * horn's opening is made by hand from a gold disc and two smaller ovals instead of mouth(). On the
 * drum, the gold studs come between the red body and the pale skin, and one curved mark is
 * repeated at 0, 120 and 240 degrees.
 */
import { cannon } from '#art/cannons/cannon';
import { circle, turned } from '#art/cannons/fan';
import { knob, rod } from '#art/cannons/inked';
import { band, bulge, gold, ink, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { dots, line, oval, shape, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Used for the drum, the marks on its skin, the horn's bands and the grip of the stick.
 */
const red = '#d8283a';

/** A war drum with a horn. */
export default cannon({
  light: shots[10225].light,
  muzzle: 112,
  way: snap,
  flash: smooth('0,-54 20,-20 54,0 20,20 0,54 -20,20 -54,0 -20,-20'),
  side:
    rod('M20 38L72 -26', '#c8813a', 8.6) +
    line('M24 30L66 -22', '#ffd89a', 2.6) +
    knob(76, -34, 14.8, 14.8, bulge('#ffffff')) +
    piece('M55 -14L69 -3L63 5L49 -6Z', round(red), 2.6),
  barrel:
    piece(smooth(symmetric('40,-108 40,-108 26,-90 17,-64 18,-20 24,4 0,14')), round(gold)) +
    band(-58, 19, 8, red) +
    band(-32, 21, 8, red) +
    knob(0, -108, 38.6, 11, round(gold)) +
    oval(0, -107, 30, 7.4, ink) +
    oval(0, -106, 27, 5, '#a8341a'),
  housing:
    knob(0, 8, 45.6, 42.6, bulge(red)) +
    circle(14, dots('0,-31 0,-31', gold, 6)) +
    knob(0, 8, 32, 29.8, bulge('#fff0d0')) +
    [0, 120, 240].map((angle) => turned(shape(smooth('2,6 12,4 18,-8 8,-20 -8,-16 -8,-16 2,-12 4,-4'), red), angle)).join(''),
});
