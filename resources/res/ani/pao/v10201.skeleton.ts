/*
 * Describes a cannon made of sweets, in layers for the side, barrel and housing. The housing is a
 * pale disc with a dark border, a pink swirl and a white highlight on top.
 */
import { cannon } from '#art/cannons/cannon';
import { bulge, column, ink, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { clipped, down, line, oval, smooth } from '#art/draw';

const pink = '#ff5fa8';
/**
 * Serves twice: it clips the red stripes, which run out to 40 on both sides, and is then stroked
 * in ink to cover their cut ends.
 */
const cane = 'M-19 -88L19 -88L30 10L-30 10Z';
/**
 * An open path, meant to be stroked and not filled.
 */
const swirl = 'M0 8Q6 0 12 8Q14 22 0 24Q-20 22 -18 4Q-14 -16 4 -16Q30 -12 28 12Q24 38 -2 38Q-30 36 -33 10';

/** A lollipop, a candy cane and the ends of a sweet's wrapper. */
export default cannon({
  light: shots[10201].light,
  muzzle: 108,
  side:
    piece(smooth('24,8 24,8 66,-30 72,-18 82,-14 78,0 88,8 78,16 82,30 72,34 66,46 24,8'), down('#ffb8e0', pink)) +
    line('M34 4L68 -18M36 8L78 0M36 10L78 16M34 13L68 34', '#ffffffc0', 3),
  barrel:
    column('19,-88 19,-88 30,8 30,8 0,14', '#ffffff') +
    clipped(cane, line('M-40 -60L40 -92M-40 -32L40 -64M-40 -4L40 -36M-40 24L40 -8', '#ff3c5a', 12)) +
    line(cane, ink, 3.2) +
    mouth(-108, 28, '#7ae0c0', pink),
  housing: oval(0, 8, 44, 41, ink) + oval(0, 8, 40.6, 37.6, bulge('#fff4fa')) + line(swirl, pink, 9) + oval(-14, -10, 10, 6, '#ffffffc0'),
});
