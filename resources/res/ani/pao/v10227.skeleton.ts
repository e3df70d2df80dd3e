/*
 * Builds a submarine cannon with a torpedo on the side and a round window holding a fish as the
 * housing. The side art starts with the strut and the propeller, so the torpedo's body covers
 * their inner ends, and the red nose is laid over the body with the same tip at 64, -58. The
 * housing key is filled by the imported housing() helper, and the fish is added on top.
 */
import { cannon } from '#art/cannons/cannon';
import { splash } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, gold, housing, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { slide } from '#art/cannons/ways';
import { line, oval, polygon, smooth } from '#art/draw';

/**
 * Colours the torpedo body; the window frame and the bands do not use it.
 */
const hull = '#ffc22a';

/** A little yellow submarine between its torpedoes. */
export default cannon({
  light: shots[10227].light,
  muzzle: 114,
  lift: 28,
  way: slide,
  flash: splash,
  aura: pair(piece(smooth('4,36 24,40 44,62 44,78 44,78 20,70 4,72'), bulge('#f04a3c'))),
  side:
    piece(polygon('14,-2 56,-8 56,18 14,24'), bulge('#e89a1f')) +
    piece(smooth('64,50 78,56 88,66 76,70 64,62 52,70 40,66 50,56'), round('#c8d8f0'), 2.6) +
    piece(smooth('64,-58 78,-42 84,-14 82,24 74,52 74,52 54,52 54,52 46,24 44,-14 50,-42'), round(hull)) +
    piece(smooth('64,-58 77,-43 82,-26 82,-26 46,-26 46,-26 51,-43'), round('#f04a3c')) +
    knob(64, 6, 8.4, 8.4, bulge('#5fe0ff')),
  barrel: column('22,-90 22,-90 23,-40 28,4 28,4 0,14', '#f04a3c') + band(-62, 25, 8) + band(-38, 27, 8) + mouth(-114, 29, gold, '#5fe0ff'),
  housing:
    housing(45, gold, '#1f8ae0') +
    piece(smooth('-16,10 -6,0 8,0 16,8 24,0 24,0 24,20 24,20 16,12 8,20 -6,20'), bulge('#ff7a3c'), 2.2) +
    oval(-6, 7, 2.6, 2.6, ink) +
    line('M-18 -8Q-8 -18 6 -16', '#ffffffd0', 4),
});
