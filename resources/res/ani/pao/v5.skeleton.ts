/*
 * Draws a shark's head as the housing, with a fin at the side, a tail behind and a banded barrel.
 * The head and the mouth are outlines used twice, first to paint the shape and then to clip what
 * lies inside it, the belly and the teeth.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, ink, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { clipped, down, line, outlined, oval, polygon, smooth } from '#art/draw';

const skin = '#3f8be0';
const head = smooth('0,-36 22,-30 40,-10 46,14 38,36 20,48 0,50 -20,48 -38,36 -46,14 -40,-10 -22,-30');
/**
 * The teeth are clipped to this same path, so a new mouth shape trims them without further
 * changes.
 */
const grin = 'M-32 14Q0 24 32 14Q30 40 0 42Q-30 40 -32 14Z';
/**
 * Every x gives one upper and one lower tooth, shifted by half a tooth. For x = 0 the upper one
 * spans -6 to 6 with its tip at y = 28, and the lower one spans -12 to 0 with its tip at 31, which
 * leaves a gap of 3. The bases run past the lips and are cut off by the clip.
 */
const teeth = [-24, -12, 0, 12, 24]
  .map(
    (x) =>
      polygon([
        [x - 6, 14],
        [x + 6, 14],
        [x, 28],
      ]) +
      polygon([
        [x - 12, 44],
        [x, 44],
        [x - 6, 31],
      ]),
  )
  .join('');

/** A shark with a wide grin. */
export default cannon({
  light: shots[5].light,
  muzzle: 108,
  aura: piece(smooth('-8,40 8,40 14,56 40,72 40,72 12,72 0,64 -12,72 -40,72 -40,72 -14,56'), round(skin)),
  side: piece(smooth('14,-8 44,-18 72,0 82,28 82,28 50,24 16,30'), bulge(skin)) + line('M36 -4Q56 2 68 16', '#123a86a0', 2.8),
  barrel:
    column('19,-86 19,-86 22,-40 28,4 28,4 0,14', '#c9d6e8') +
    band(-34, 26, 9, '#f2463c') +
    band(-66, 22, 7, '#f2463c') +
    mouth(-108, 28, '#c9d6e8'),
  housing:
    piece(head, bulge(skin)) +
    clipped(head, oval(0, 50, 46, 38, down('#ffffff', '#cfe4f6'))) +
    outlined(grin, down('#8a0f2a', '#e2463c'), ink, 3) +
    clipped(grin, outlined(teeth, '#ffffff', ink, 1.4)) +
    pair(oval(19, -3, 9.4, 10, ink) + oval(19, -3, 7, 7.6, '#ffe23c') + oval(17, -2, 3, 5, ink) + line('M7 -10L30 -17', ink, 5)),
});
