/*
 * Draws the king's arms, hands, guitar and tentacles. Arms and guitar lie flat around their own
 * joint, because arms.ts works out the angles that turn them into place. The tentacle is one
 * picture that `leg` hands to `chain` with a list of joints, and the second to fourth tentacles
 * refer to the first one's pictures.
 */
import { ball, clipped, dots, down, edge, line, lines, oval, shape, slant, smooth, tube } from '../../draw';
import { chain } from '../chain';
import type { Limb } from '../figure';
import { bonePaint, coatPaint, goldPaint, grown, ink, piece, sticks, width } from './look';

// Arms are drawn lying flat to the right of their joints.

export const sleeve = piece(smooth('-20,-16 10,-28 58,-30 92,-34 98,0 92,34 58,28 10,26 -20,16'), coatPaint, {
  marks: lines('M88 -40L88 40', ['#8a430a', 18], ['#ffcf4a', 12]),
});
/**
 * The bone reaches x 95 although the wrist is at 88, so its end lies under the hand. The sleeve
 * likewise runs past the elbow at 86 to 98 and covers this bone's near end.
 */
export const forearm = piece(
  smooth('-8,-2 -10,-13 3,-14 15,-7 71,-6 82,-13 95,-11 94,0 95,11 82,13 71,6 15,7 3,14 -10,13 -8,2'),
  bonePaint,
);

const ivory = '#f6e6c0';
/**
 * `sticks` outlines all its lines before it colours them, so fingers from one call merge. The
 * thumb has a call of its own to get a full outline on top of them.
 */
export const grip =
  sticks(['0,2 18,-6 26,-22 16,-34', '2,6 26,0 38,-14 30,-28', '2,10 30,8 46,-4 42,-18', '0,14 28,18 48,8 50,-4'], 11, ivory) +
  sticks(['-4,0 -2,-20 8,-34'], 12, ivory);
const plectrum = 'M42 14L52 34L30 30Z';
/**
 * The plectrum goes between the fingers and the thumb, so the thumb covers it and seems to hold
 * it.
 */
export const strum =
  sticks(['0,0 24,-10 42,4 40,18', '2,4 28,0 42,14 36,26', '0,8 24,12 34,24 26,32'], 11, ivory) +
  line(plectrum, ink, 8) +
  shape(plectrum, '#ff5a7a') +
  sticks(['0,-2 20,-22 40,-14 44,6'], 12, ivory);

// The guitar is drawn lying flat with its neck to the right. Its joint is where the strings are struck.

const axe = smooth(
  '-10,-34 34,-44 70,-78 70,-78 76,-40 58,-14 58,14 80,44 70,84 70,84 30,50 -16,42 -60,66 -118,74 -118,74 -92,34 -84,0 -96,-34 -126,-72 -126,-72 -66,-62',
);
const neck = 'M50 -9L262 -7L262 7L50 9Z';
/**
 * The drawn frets. The `frets` in arms.ts is a point, the place of the hand on the neck.
 */
const frets = [84, 110, 136, 162, 188, 214, 240].map((x) => `M${x} -8L${x} 8`).join('');
const anchor = [tube('256,0,9 300,0,10 330,0,9'), tube('304,-52,2 326,-38,8 334,0,10 326,38,8 304,52,2')].map((points) => smooth(points));

/**
 * The body comes after the neck and hides its start at x 50; the strings come last, over both.
 */
export const guitar =
  grown(anchor, goldPaint) +
  line(neck, ink, width * 2) +
  shape(neck, down('#b8763a', '#6a3614')) +
  line(frets, '#ffe08a', 3) +
  piece(axe, slant('#ff8a5a', '#e8203a 45%', '#7a0a3a'), { marks: line(axe, '#ffcf4a', 14), rim: '#ffcf4a90' }) +
  oval(10, 0, 26, 26, ink) +
  oval(10, 0, 20, 20, ball('#5a2a8a', '#1a0830')) +
  line('M-58 -16L-58 16', ink, 14) +
  line('M-58 -14L-58 14', '#ffe08a', 7) +
  line('M-58 -5L262 -3M-58 0L262 0M-58 5L262 3', '#fff8e0', 1.8);

// A tentacle is drawn lying flat to the left of its joint. All tentacles are cut from one drawing.

const arm = smooth(tube('20,0,36 -30,0,35 -90,0,32 -150,0,27 -210,0,22 -270,0,17 -320,0,12 -356,0,8 -376,0,3'));
const suckers = [-8, -40, -71, -101, -130, -158, -185, -211, -236, -260, -283, -305, -326, -345].map((x, i) => {
  // Suckers move up and shrink towards the tip: from y 24 and scale 1.05 at i = 0 to y 5.15 and
  // scale 0.335 at i = 13.
  const [y, r] = [24 - i * 1.45, 1.05 - i * 0.055];
  return oval(x, y, 10 * r, 6.5 * r, ink) + oval(x, y - 1, 7.8 * r, 4.6 * r, '#ffd0e6');
});
/**
 * The underside is drawn down to y 48, well outside the arm, and `clipped` cuts it to the outline.
 */
const tentacle =
  line(arm, ink, width * 2) +
  shape(arm, down('#7af0e0', '#1f9fc0 40%', '#3a3fa8')) +
  clipped(arm, shape(smooth('30,13 -100,12 -240,8 -380,2 -380,20 -160,44 30,48'), '#b85ad0')) +
  clipped(arm, dots('-24,-16 -62,-5 -96,-16 -136,-5 -170,-13 -206,-4 -240,-9 -272,-3', '#d8fff0a0', 10)) +
  edge(arm, 'above', width * 1.4, '#ffffff90') +
  clipped(arm, suckers.join(''));

/**
 * The second numbers follow the thickness in `arm`: 32.2 at -86, beside 32 at -90 there. A change
 * to the arm's shape has to be repeated here.
 */
const joints = [
  [0, 35.5],
  [-44, 34.5],
  [-86, 32.2],
  [-126, 29],
  [-164, 25.8],
  [-200, 22.8],
  [-234, 20],
  [-266, 17.4],
  [-296, 14.4],
  [-326, 11.2],
] as const;
export const sections = joints.length;
/**
 * These names with a section's number, such as legC4, are the bone names that moves.ts animates.
 * The first two are the outer tentacles.
 */
export const legs = ['legA', 'legB', 'legC', 'legD'];

/** The sections of one tentacle. All tentacles use the pictures of the first one. */
export const leg = (number: number, root: Pick<Limb, 'at' | 'angle' | 'mirrored' | 'scale'> & { depth: number; curl: readonly number[] }) =>
  chain(legs[number] ?? '', { on: 'hips', drawing: tentacle, joints, ink, width, ...(number === 0 ? {} : { like: legs[0] }), ...root });
