/*
 * Creates the drawings of a cannon and passes them to cannon. The glowing cracks give lines one
 * path with two colours: orange 5.4 wide, then yellow 2.2 wide over it, which leaves 1.6 of orange
 * on each side. In the housing the horns come before the helmet so that it covers their roots, and
 * the eyes and mouth come after it.
 */
import { cannon } from '#art/cannons/cannon';
import { fan } from '#art/cannons/fan';
import { splash } from '#art/cannons/flashes';
import { band, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { roar } from '#art/cannons/ways';
import { down, glow, lines, outlined, polygon, slant, smooth } from '#art/draw';

/**
 * Used plain for the barrel column and, with ' 50%' added, as the middle stop of two gradients, so
 * it has to stay a bare colour.
 */
const dark = '#3a2a44';
/**
 * A single flame that aura passes to fan. It leans, reaching x 20 at y -46 but -18 at y -40, so
 * both sides are written out.
 */
const flame = piece(smooth('0,-86 0,-86 5,-62 20,-46 14,8 -14,8 -18,-40 -7,-58'), down('#fff07a', '#ff8a1f 45%', '#d8201a'));

/** A black helmet with nothing but fire inside. */
export default cannon({
  light: shots[10247].light,
  muzzle: 118,
  way: roar,
  flash: splash,
  aura: fan(11, 130, flame),
  side:
    piece(polygon('12,-12 40,-34 46,-62 62,-38 86,-50 80,-22 104,-14 84,4 88,28 56,30 14,40'), slant('#8a7a9a', `${dark} 50%`, '#160a20')) +
    lines('M30 14L48 0L56 -22M48 0L74 -6M40 22L64 16', ['#ff5a1a', 5.4], ['#ffe26a', 2.2]),
  barrel:
    column('21,-92 21,-92 25,-40 32,4 32,4 0,14', dark) +
    lines('M-14 -84L-6 -72L-13 -62M12 -78L6 -66L13 -54M-16 -46L-8 -38M16 -44L8 -34', ['#ff5a1a', 5], ['#ffe26a', 2]) +
    band(-58, 26, 9) +
    mouth(-118, 32, gold, '#ff7a1a'),
  housing:
    pair(piece(smooth('22,-20 46,-34 52,-66 52,-66 68,-40 60,-12 38,4'), round('#ffe0b0'))) +
    piece(polygon('0,-42 28,-32 44,-4 40,28 20,54 0,46 -20,54 -40,28 -44,-4 -28,-32'), slant('#9a8aac', `${dark} 50%`, '#160a20')) +
    piece(polygon('0,-42 9,-20 5,14 -5,14 -9,-20'), gold, 2.4) +
    pair(outlined(polygon('9,4 34,-12 32,6 14,14'), glow('#ffffff', '#ffe23c 40%', '#ff5a1a'), ink, 3.4)) +
    outlined(
      'M-26 22L-18 28L-12 22L-6 29L0 23L6 29L12 22L18 28L26 22L16 42L0 36L-16 42Z',
      glow('#fff6a0', '#ff8a1f 50%', '#e2301a'),
      ink,
      3,
    ),
});
