/*
 * Composes a cannon with a helmeted, bearded face, four flags behind it and a blade at the side.
 * The housing is layered from back to front: face, beard, mouth, eyes, helmet, jewel and plume, so
 * the helmet hides the top of the head. The muzzle distance of 120 and the mouth at -120 describe
 * the same end of the barrel and have to change together.
 */
import { cannon } from '#art/cannons/cannon';
import { glare } from '#art/cannons/faces';
import { turned } from '#art/cannons/fan';
import { rod } from '#art/cannons/inked';
import { bulge, column, gold, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { dots, down, line, oval, polygon, slant, smooth } from '#art/draw';

/**
 * The 45% belongs to the middle colour stop, so it has to stay in the same string as the gold. The
 * side plate and the helmet share this gradient.
 */
const steel = slant('#fff8d0', `${gold} 45%`, '#a8500a');
/**
 * The flag is drawn upright, with its pole on x = 0, so that it can be turned by 68 and 30 degrees
 * and then paired. The flag at 68 comes first and lies under the one at 30. The cloth starts at x
 * = 3, close to the pole, and the point 40,-74 cuts the notch into its free edge.
 */
const flag =
  rod('M0 8L0 -104', gold, 4) +
  piece(polygon('3,-102 50,-86 40,-74 50,-60 3,-46'), down('#ff7a4a', '#d8182c')) +
  oval(18, -75, 8, 8, '#ffe26a');

/** The god of war with his flags. */
export default cannon({
  light: shots[10256].light,
  muzzle: 120,
  way: snap,
  aura: pair(turned(flag, 68) + turned(flag, 30)),
  side:
    rod('M14 50L84 8', '#c8283a', 5.6) +
    piece(smooth('74,16 80,-4 104,-12 104,-12 98,8 84,24'), slant('#ffffff', '#b8c8e8')) +
    piece(polygon('12,-10 34,-24 58,-16 62,2 44,24 12,32'), steel) +
    line('M24 2L48 -6M24 14L46 6', '#a8500a', 3),
  barrel:
    column('21,-92 21,-92 25,-40 32,4 32,4 0,14', '#c8283a') +
    line('M-13 -82Q0 -70 13 -82M-15 -66Q0 -54 15 -66M-16 -50Q0 -38 16 -50', gold, 3.6) +
    mouth(-120, 33, gold, '#ff9a5a'),
  housing:
    piece(smooth('0,-26 26,-20 36,0 34,26 20,44 0,56 -20,44 -34,26 -36,0 -26,-20'), bulge('#ffc08a')) +
    piece(smooth('-33,14 -16,23 0,19 16,23 33,14 34,34 24,48 14,50 0,68 -14,50 -24,48 -34,34'), bulge('#4a3450')) +
    piece(smooth('-9,29 0,26 9,29 0,34'), '#e0505a', 1.4) +
    glare(16, 6, '#ffffff') +
    piece(polygon('-46,6 -42,-26 -22,-40 0,-60 22,-40 42,-26 46,6 26,-10 0,-2 -26,-10'), steel) +
    piece(polygon('0,-46 9,-28 0,-10 -9,-28'), bulge('#3fe0ff'), 2.4) +
    dots('-28,-20 28,-20', '#e8303c', 7) +
    piece(smooth('0,-56 -10,-68 -4,-82 0,-94 0,-94 4,-82 10,-68'), down('#ffb04a', '#e8303c')),
});
