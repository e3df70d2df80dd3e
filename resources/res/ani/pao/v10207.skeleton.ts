/*
 * Describes a cannon with a carp's head as its housing, and with fins at the side and below. The
 * face is painted in order: head, red patches, eyes with whiskers, mouth and the golden spot.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { clipped, down, eye, line, oval, smooth, tube } from '#art/draw';

const red = '#ff4a2a';
/**
 * Used both as the shape of the head and as the clip for its red patches. The patches may
 * therefore overrun: the left one reaches x = -56, though the head ends near -42.
 */
const head = smooth('0,-34 22,-30 38,-12 42,12 32,34 16,46 0,50 -16,46 -32,34 -42,12 -38,-12 -22,-30');
const fin = down('#ffffff', '#ffb08a 45%', red);

/** A lucky carp in white and red. */
export default cannon({
  light: shots[10207].light,
  muzzle: 108,
  aura: pair(piece(smooth('0,40 14,48 38,58 48,84 48,84 28,78 12,86 0,70'), fin) + line('M8 52L38 74M6 56L18 78', '#c2301a90', 2.6)),
  side:
    piece(smooth('22,-6 52,-30 80,-26 74,-8 88,8 72,18 74,34 48,30 24,28'), fin) +
    line('M36 0L70 -16M38 8L76 6M38 15L66 24', '#c2301a90', 2.8),
  barrel: column('19,-86 19,-86 22,-40 28,4 28,4 0,14', red) + band(-34, 26, 9) + band(-64, 23, 8) + mouth(-108, 29, gold, '#ffe26a'),
  housing:
    piece(head, bulge('#fff8f0')) +
    clipped(head, oval(0, -22, 20, 24, red) + oval(38, 32, 18, 16, red) + oval(-42, 26, 14, 16, red)) +
    pair(eye(22, 4, 9.4) + piece(smooth(tube('14,30,3 30,38,2.6 44,52,1.4')), round(gold), 2)) +
    oval(0, 29, 12, 8, ink) +
    oval(0, 29, 8.6, 4.8, '#c2303c') +
    oval(0, -13, 7, 7, gold),
});
