/*
 * Builds a golden cup as the barrel, with its handles painted first so that the bowl covers their
 * inner ends. The side is a curved stem with one pair of leaves repeated at five angles, 24
 * degrees apart. The bowl lists its right half alone, down to 0,14 on the middle line, and
 * symmetric completes it.
 */
import { cannon } from '#art/cannons/cannon';
import { turned } from '#art/cannons/fan';
import { knob, rod } from '#art/cannons/inked';
import { bulge, gold, housing, ink, pair, piece, rays, round, star } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { oval, polygon, smooth, tube } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Both leaves start at 0,-66 and spread to y = -88 and y = -48, so they share one joint that keeps
 * its distance from the centre at whatever angle they are turned. The tip of each leaf is listed
 * twice in its outline.
 */
const leaves = ['0,-66 -8,-82 -26,-88 -26,-88 -22,-72', '0,-66 -8,-54 -26,-48 -26,-48 -22,-64']
  .map((leaf) => piece(smooth(leaf), bulge('#5fd04a'), 2.4))
  .join('');

/** The champion's cup with a laurel wreath. */
export default cannon({
  light: shots[10263].light,
  muzzle: 116,
  way: ring,
  flash: rays(0, 10, 22, 54, 38),
  side: rod('M14 70Q74 60 74 -8', '#2f8a3a', 4) + [160, 136, 112, 88, 64].map((angle) => turned(leaves, angle)).join(''),
  barrel:
    pair(piece(smooth(tube('34,-96,5 58,-102,6 66,-82,6 50,-62,5 26,-54,5')), bulge(gold))) +
    piece(smooth(symmetric('38,-110 38,-110 37,-78 24,-50 13,-36 13,-16 28,6 0,14')), round(gold)) +
    piece(star(0, -74, 15), bulge('#fffbe0'), 2.4) +
    knob(0, -110, 37.6, 10, round(gold)) +
    oval(0, -109, 30, 6.8, ink) +
    oval(0, -108, 27, 4.8, '#fff6a0'),
  housing:
    pair(piece(polygon('4,34 24,26 38,68 26,64 20,74'), bulge('#2f6ae8'))) +
    housing(43, gold, '#e8303c') +
    rod('M-8 -2L2 -9L2 24M-8 24L12 24', '#fff6c0', 5.6),
});
