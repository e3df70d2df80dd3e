/*
 * Composes a cannon from string drawings. Most pieces are fixed, but the barrel stripes come from
 * four heights, 14 apart, mapped to one curve each: -84 gives 'M-23 -84Q0 -93 23 -84', which bows
 * upwards. The join('') is needed because adding an array to a string would put commas between the
 * stripes.
 */
import { cannon } from '#art/cannons/cannon';
import { glare } from '#art/cannons/faces';
import { splash } from '#art/cannons/flashes';
import { knob, rod } from '#art/cannons/inked';
import { bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { clipped, line, oval, polygon, smooth, tube } from '#art/draw';

/**
 * Keeps the coil in aura and the head in housing the same colour.
 */
const scale = '#2fd09a';
/**
 * Used twice in side, as the filled piece and as the clip for its five stripes. The stripes at -16
 * and 2 run to x 80, past the outermost point at 70, and rely on the clip to end at the edge.
 */
const hood = smooth('4,-46 34,-54 62,-34 70,-4 58,26 34,44 4,48');

/** The king of cobras with the gold of a pharaoh. */
export default cannon({
  light: shots[10234].light,
  muzzle: 118,
  lift: 28,
  way: spit,
  flash: splash,
  aura: piece(smooth(tube('-58,58,4 -34,70,12 0,64,14 34,70,12 62,54,9 72,34,5 66,26,2')), bulge(scale)),
  side:
    piece(hood, bulge('#1a6a8a')) +
    clipped(hood, line('M8 -34L70 -34M8 -16L80 -16M8 2L80 2M8 20L70 20M8 38L60 38', '#ffd23ca0', 6)) +
    knob(44, -6, 10.4, 14, bulge('#ff5a3c')) +
    oval(44, -6, 4, 8, ink),
  barrel:
    column('21,-92 21,-92 24,-40 30,4 30,4 0,14', gold) +
    [-84, -70, -56, -42].map((y) => line(`M-23 ${y}Q0 ${y - 9} 23 ${y}`, '#2a4ad8', 5.4)).join('') +
    mouth(-118, 31, gold, '#6affa0'),
  housing:
    piece(smooth('0,-34 22,-32 38,-14 38,8 26,24 22,42 8,52 0,53 -8,52 -22,42 -26,24 -38,8 -38,-14 -22,-32'), bulge(scale)) +
    piece(polygon('0,-44 13,-26 0,-8 -13,-26'), gold) +
    oval(0, -26, 5, 6, '#f0343c') +
    glare(19, 4, '#fff03c') +
    pair(oval(6, 28, 2, 3, ink)) +
    rod('M0 44L0 58L-7 68M0 58L7 68', '#ff4a6a', 3.4) +
    line('M-20 36Q0 46 20 36', ink, 3) +
    pair(piece(polygon('9,40 15,38 12,52'), '#ffffff', 1.6)),
});
