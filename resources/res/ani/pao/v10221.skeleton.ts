/*
 * Describes a lucky cat cannon with a roll of coins for a barrel and a raised paw as the side art.
 * The head is built after the ears, so it covers their base, and the collar, bell and face go on
 * top. In the barrel the coin edges come after the gold column and before the mouth, whose height
 * of -110 matches the muzzle value.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks } from '#art/cannons/faces';
import { knob } from '#art/cannons/inked';
import { bulge, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { flap } from '#art/cannons/ways';
import { dots, line, oval, polygon, shape, smooth, tube } from '#art/draw';

/**
 * Six curved lines, 12 units apart, mark the edges of the coins. The middle control point is 9
 * higher than the ends, so y -80 gives M-24 -80Q0 -89 24 -80, a line that bows upward. The
 * join('') turns the array into one string; added to the column as an array, it would bring commas
 * with it.
 */
const coins = [-80, -68, -56, -44, -32, -20].map((y) => line(`M-24 ${y}Q0 ${y - 9} 24 ${y}`, '#a8560a', 3)).join('');

/** A lucky cat that waves its paw, with a roll of coins. */
export default cannon({
  light: shots[10221].light,
  muzzle: 110,
  way: flap,
  side:
    piece(smooth(tube('14,30,13 48,28,14 66,2,14 66,-30,15 64,-38,10')), bulge('#ffffff')) +
    piece('M50 -8Q66 -2 82 -8L82 2Q66 8 50 2Z', round('#f0343c'), 2.6) +
    dots('58,-40 66,-44 74,-40', '#ff9ab0', 6) +
    dots('66,-31 66,-31', '#ff9ab0', 10),
  barrel: column('24,-88 24,-88 24,-40 26,4 26,4 0,14', gold) + coins + mouth(-110, 30, '#f0343c', '#ffe26a'),
  housing:
    pair(piece(smooth('14,-22 38,-56 38,-56 46,-28 42,-4'), bulge('#ffffff')) + shape(smooth('24,-26 36,-44 36,-44 39,-24'), '#ff8aa0')) +
    piece(smooth('0,-32 28,-28 46,-6 46,16 30,36 0,44 -30,36 -46,16 -46,-6 -28,-28'), bulge('#ffffff')) +
    piece('M-38 30Q0 48 38 30L36 42Q0 60 -36 42Z', round('#f0343c')) +
    knob(0, 46, 7.4, 7.4, bulge(gold)) +
    line('M0 47L0 52', ink, 3) +
    pair(line('M10 2Q19 -9 28 2', ink, 4.4) + line('M32 14L50 11M32 20L50 22', ink, 2.4)) +
    piece(polygon('-5,11 5,11 0,17'), '#ff7a8a', 1.8) +
    line('M-9 20Q-4 26 0 19Q4 26 9 20', ink, 3) +
    cheeks(29, 12) +
    oval(0, -16, 8, 6, '#ffb02a'),
});
