/*
 * Draws the woodpecker cannon, where the long beak itself is the barrel and there is no mouth()
 * ring. Its tip lies at y -122, a little beyond the muzzle value of 116. In the housing the crest
 * comes first so that the face covers its roots, then the red cap, the eyes, a second small beak
 * and the cheek patches. The tail is the aura and the wing is the side art.
 */
import { cannon } from '#art/cannons/cannon';
import { eyes } from '#art/cannons/faces';
import { bulge, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { peck } from '#art/cannons/ways';
import { down, line, oval, shape, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * The lower end of the crest's gradient and the colour of the cap, so the two blend where they
 * meet.
 */
const red = '#f0342c';
/**
 * A dark blue grey rather than true black, shared by tail, wing and cheek patches.
 */
const black = '#34344e';

/** A woodpecker. */
export default cannon({
  light: shots[10216].light,
  muzzle: 116,
  way: peck,
  aura: pair(piece(smooth('0,40 10,40 20,60 24,88 24,88 8,80 0,84'), bulge(black)) + line('M9 50L16 78', '#ffffff', 3.4)),
  side:
    piece(smooth('12,-4 40,-26 76,-26 104,-8 104,-8 92,2 100,14 100,14 84,18 88,32 88,32 68,32 66,46 66,46 36,42 14,28'), bulge(black)) +
    line('M62 -14L66 -4M80 -10L82 0M58 6L60 15M75 6L76 15M50 22L52 31M66 20L66 27', '#ffffff', 6),
  barrel:
    piece(smooth(symmetric('0,-122 6,-112 12,-80 19,-36 24,6 0,14')), round('#f2c46a')) +
    line('M0 -112L0 -20', '#8a4a1aa0', 3) +
    pair(oval(9, -42, 2.4, 6, '#8a4a1a')),
  housing:
    piece(smooth('-30,-14 -34,-40 -20,-34 -16,-60 -4,-42 6,-70 12,-42 26,-56 24,-32 36,-36 30,-12'), down('#ff8a5a', red)) +
    piece(smooth('0,-30 26,-26 42,-6 42,18 28,38 0,48 -28,38 -42,18 -42,-6 -26,-26'), bulge('#fff8ea')) +
    piece(smooth('-40,-8 -26,-26 0,-32 26,-26 40,-8 20,-14 0,-4 -20,-14'), bulge(red), 2.4) +
    eyes(20, 3, 10, '#2a7ad8') +
    piece(smooth(symmetric('0,6 9,14 8,28 0,40')), round('#f2c46a'), 2.6) +
    pair(shape(smooth('30,18 42,16 38,30 24,38 20,30'), black)),
});
