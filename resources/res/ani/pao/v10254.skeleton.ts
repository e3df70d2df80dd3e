/*
 * Draws a cannon as strings of vector shapes joined with +, where a later shape is painted over an
 * earlier one, and hands them by part to cannon. Both side wheels come from one helper, and the
 * rod added after them lies across the two. The barrel ends in three flat shapes of shrinking size
 * at nearly the same height, which leave a gold rim, a dark ring and an orange opening.
 */
import { cannon } from '#art/cannons/cannon';
import { smoke } from '#art/cannons/flashes';
import { knob, rod } from '#art/cannons/inked';
import { band, bulge, gem, gold, housing, ink, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { dots, line, oval, polygon, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

const black = '#34384e';
const red = '#e8303c';
/**
 * The discs must stay in this order, from largest to smallest. For r = 22 the ink reaches 25.4 and
 * leaves a rim of 3.4, the spokes end at 13.2 inside the dark disc of 14.52, and the gold hub of
 * 5.72 covers their crossing.
 */
const wheel = (x: number, y: number, r: number) =>
  oval(x, y, r + 3.4, r + 3.4, ink) +
  oval(x, y, r, r, bulge(red)) +
  oval(x, y, r * 0.66, r * 0.66, '#7a1024') +
  line(`M${x - r * 0.6} ${y}L${x + r * 0.6} ${y}M${x} ${y - r * 0.6}L${x} ${y + r * 0.6}`, gold, 3.6) +
  oval(x, y, r * 0.26, r * 0.26, gold);

/** A steam train at night. */
export default cannon({
  light: shots[10254].light,
  muzzle: 116,
  way: spit,
  flash: smoke,
  aura:
    piece(polygon('-46,34 46,34 66,80 -66,80'), round(red)) +
    rod('M-30 40L-44 74M-15 40L-22 74M0 40L0 74M15 40L22 74M30 40L44 74', gold, 3),
  side: wheel(54, -10, 22) + wheel(72, 30, 27) + rod('M40 4L80 38', '#dfe8f8', 6) + dots('40,4 80,38', gold, 8),
  barrel:
    piece(smooth(symmetric('36,-106 36,-106 32,-88 19,-66 18,-30 26,4 0,14')), round(black)) +
    band(-58, 21, 9) +
    band(-34, 23, 8, red) +
    knob(0, -108, 35.6, 10, round(gold)) +
    oval(0, -107, 27, 6.6, ink) +
    oval(0, -106, 24, 4.4, '#ff8a3c'),
  housing: housing(47, black, black) + oval(0, 8, 26, 24, gold) + oval(0, 8, 22, 20, ink) + line('M-42 -16L-30 -9M42 -16L30 -9', gold, 4),
  core: gem(17, '#ffe23c'),
});
