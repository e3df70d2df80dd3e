/*
 * Draws the elephant cannon with the trunk as its barrel and an ear as the side art. The housing
 * is layered from the head to the tusks, the red cloth, its gold trim and the jewel, and ends with
 * the face, so the cloth covers the brow and leaves the eyes free. The wrinkles go over the trunk
 * before mouth(-112) closes it, at the height given by the muzzle value.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { splash } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { bulge, gold, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { down, line, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Keeps head, ear, trunk and trunk tip in one colour; the trunk and the head overlap, so a
 * mismatch would show.
 */
const skin = '#8aa4d8';

/** A decorated elephant with its trunk full of water. */
export default cannon({
  light: shots[10222].light,
  muzzle: 112,
  way: spit,
  flash: splash,
  side:
    piece(smooth('10,-20 40,-46 76,-50 100,-24 98,10 78,38 50,42 14,30'), bulge(skin)) +
    piece(smooth('26,-10 46,-30 72,-34 86,-16 84,6 68,24 46,26 26,16'), down('#ffc0d8', '#f07ab0'), 2.4),
  barrel:
    piece(smooth(symmetric('15,-108 15,-108 15,-84 19,-50 28,-16 34,8 0,14')), round(skin)) +
    line('M-13 -90Q0 -84 13 -90M-14 -76Q0 -70 14 -76M-16 -62Q0 -56 16 -62M-18 -48Q0 -42 18 -48M-22 -33Q0 -27 22 -33', '#34508ea0', 3) +
    mouth(-112, 21, skin, '#ff9ac0'),
  housing:
    piece(smooth('0,-30 26,-26 44,-6 42,18 28,40 0,48 -28,40 -42,18 -44,-6 -26,-26'), bulge(skin)) +
    pair(piece(smooth('12,30 22,28 36,38 42,58 42,58 24,54 12,42'), bulge('#fff6dc'), 2.6)) +
    piece(smooth('0,26 -20,4 -30,-24 -30,-24 0,-32 30,-24 30,-24 20,4'), bulge('#e8304a')) +
    line('M-24 -18Q0 -26 24 -18M-16 0L0 18L16 0', gold, 4) +
    knob(0, -6, 6, 6, bulge('#3fe0ff')) +
    eyes(28, 8, 7.4) +
    smile(34, 7) +
    cheeks(35, 22),
});
