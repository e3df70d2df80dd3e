/*
 * Builds the parts of a cannon as strings, stacked in the order they are joined. In the barrel the
 * rock comes first, then the lava running down it, and the two ovals last: the dark one of radius
 * 28 covers the upper edge of both, and the glowing one of 25 leaves a rim of it showing.
 */
import { cannon } from '#art/cannons/cannon';
import { glare } from '#art/cannons/faces';
import { smoke } from '#art/cannons/flashes';
import { bulge, ink, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { roar } from '#art/cannons/ways';
import { down, glow, line, lines, oval, shape, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * The barrel sends it through round, side and housing through bulge.
 */
const rock = '#6a4a6a';
/**
 * Holds a finished gradient, not a colour, so it goes to piece as it is, without bulge or round.
 * The flames in aura and the stream on the barrel share it.
 */
const lava = down('#fff07a', '#ff9a2a 40%', '#e2301a');

/** An active volcano. */
export default cannon({
  light: shots[10241].light,
  muzzle: 110,
  lift: 28,
  way: roar,
  flash: smoke,
  aura: pair(piece(smooth('10,30 34,-14 52,-46 52,-46 58,-18 76,-26 76,-26 76,6 90,6 90,6 72,44 30,58'), lava)),
  side:
    piece(smooth('20,-6 42,-20 62,-12 74,8 66,28 44,36 22,30'), bulge(rock)) + lines('M38 -8L48 4L42 14L56 22', [ink, 7], ['#ff9a2a', 3.6]),
  barrel:
    piece(smooth(symmetric('24,-108 24,-108 22,-80 30,-40 42,0 40,12 0,18')), round(rock)) +
    piece(smooth('-24,-106 24,-106 25,-88 20,-66 14,-66 11,-84 6,-84 5,-54 -2,-46 -7,-54 -8,-78 -13,-78 -15,-70 -21,-70'), lava, 2.4) +
    oval(0, -108, 28, 10, ink) +
    oval(0, -108, 25, 7.6, glow('#ffffc0', '#ffb02a 60%', '#f04a1a')),
  housing:
    piece(smooth('0,-28 24,-24 48,-2 54,28 34,46 0,50 -34,46 -54,28 -48,-2 -24,-24'), bulge(rock)) +
    glare(20, 4, '#ffe23c') +
    piece(smooth('-26,24 0,20 26,24 18,38 0,42 -18,38'), glow('#fff07a', '#ff8a1f 60%', '#d8201a'), 2.4) +
    pair(shape('M6 21L16 22L11 30Z', '#4a2a4a')) +
    line('M-8 -22L-4 -12L-10 -6M44 14L38 20', '#ff9a2a', 3),
});
