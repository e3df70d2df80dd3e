/*
 * Draws a fire bird whose tail, wing and crest come from one feather helper. The five wing
 * feathers are listed from the lowest to the highest, so each one overlaps the feather below it.
 * On the head the pale face goes first, then the eyes, and the beak last, over the middle of the
 * face.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, line, outlined, oval, smooth } from '#art/draw';

/**
 * The outline is filled from yellow at the top to red at the bottom, then the quill is laid over
 * it. The quill is a path of its own and isn't derived from the outline, so both must be changed
 * together to keep it inside the feather.
 */
const plume = (outline: string, quill: string) =>
  piece(smooth(outline), down('#ffe23c', '#ff8a1f 50%', '#d81f2a')) + line(quill, '#fff0a0', 2.6);

/** A young phoenix that beats its wings. */
export default cannon({
  light: shots[9].light,
  muzzle: 114,
  aura: pair(plume('0,30 18,40 32,62 34,84 34,84 14,72 2,56', 'M8 44L26 72')),
  side:
    plume('14,24 40,28 62,44 66,62 66,62 40,54 18,40', 'M28 34L56 52') +
    plume('14,14 50,14 80,30 90,50 90,50 54,42 18,32', 'M28 22L76 40') +
    plume('14,4 54,-8 92,4 106,24 106,24 62,22 18,24', 'M28 12L90 13') +
    plume('14,-4 46,-34 86,-42 112,-26 112,-26 70,-10 22,16', 'M28 2L94 -28') +
    plume('12,-8 28,-50 60,-78 88,-80 88,-80 66,-46 28,4', 'M24 -6L72 -68'),
  barrel: column('19,-90 19,-90 23,-40 30,4 30,4 0,14', '#f0402c') + band(-64, 23, 8) + mouth(-114, 30, gold, '#ff7a1a'),
  housing:
    pair(plume('4,-20 12,-40 28,-52 28,-52 30,-30 20,-12', 'M12 -24L22 -40')) +
    piece(smooth('0,-46 9,-30 8,-14 -8,-14 -9,-30'), down('#ffe23c', '#ff8a1f')) +
    piece(smooth('0,-26 24,-22 38,-2 36,24 20,42 0,48 -20,42 -36,24 -38,-2 -24,-22'), bulge('#f2452c')) +
    piece(smooth('0,2 12,10 27,14 24,30 10,40 0,42 -10,40 -24,30 -27,14 -12,10'), '#ffe29a', 1.4) +
    pair(
      outlined(smooth('6,8 14,-4 30,-8 30,-8 26,6 16,12'), '#ffffff', ink, 2.4) +
        oval(18, 3, 4, 5, '#d8480a') +
        oval(18, 3, 2, 3.4, ink) +
        line('M5 1Q14 -9 33 -13', ink, 5),
    ) +
    piece(smooth('0,8 10,14 10,26 0,44 0,44 -10,26 -10,14'), bulge(gold)),
});
