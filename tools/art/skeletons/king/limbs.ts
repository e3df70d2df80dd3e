/*
 * Draws the king's sleeve, forearm, hands and guitar as strings of SVG, and cuts one drawn
 * tentacle into sections for his legs. `leg` hangs each section on the one before it, the first on
 * the bone `hips`, so that a turn of one section carries all behind it. Only tentacle 0 brings
 * pictures; the others point at them by name, so its limbs must be part of the same figure.
 */
import { ball, clipped, dots, down, edge, line, oval, pointsOf, shape, slant, smooth, tube } from '../../draw';
import { slice } from '../cut';
import type { Limb } from '../figure';
import { bonePaint, coatPaint, goldPaint, grown, ink, piece, sticks, width } from './look';

// Arms lie flat to the right of their joints.

export const sleeve = piece(smooth('-20,-16 10,-28 58,-30 92,-34 98,0 92,34 58,28 10,26 -20,16'), coatPaint, {
  marks: line('M88 -40L88 40', '#8a430a', 18) + line('M88 -40L88 40', '#ffcf4a', 12),
});
export const forearm = piece(
  smooth('-8,-2 -10,-13 3,-14 15,-7 71,-6 82,-13 95,-11 94,0 95,11 82,13 71,6 15,7 3,14 -10,13 -8,2'),
  bonePaint,
);

const ivory = '#f6e6c0';
export const grip =
  sticks(['0,2 18,-6 26,-22 16,-34', '2,6 26,0 38,-14 30,-28', '2,10 30,8 46,-4 42,-18', '0,14 28,18 48,8 50,-4'], 11, ivory) +
  sticks(['-4,0 -2,-20 8,-34'], 12, ivory);
const plectrum = 'M42 14L52 34L30 30Z';
export const strum =
  sticks(['0,0 24,-10 42,4 40,18', '2,4 28,0 42,14 36,26', '0,8 24,12 34,24 26,32'], 11, ivory) +
  line(plectrum, ink, 8) +
  shape(plectrum, '#ff5a7a') +
  sticks(['0,-2 20,-22 40,-14 44,6'], 12, ivory);

// The guitar lies flat, its neck to the right; its joint is where the strings are struck.

const axe = smooth(
  '-10,-34 34,-44 70,-78 70,-78 76,-40 58,-14 58,14 80,44 70,84 70,84 30,50 -16,42 -60,66 -118,74 -118,74 -92,34 -84,0 -96,-34 -126,-72 -126,-72 -66,-62',
);
const neck = 'M50 -9L262 -7L262 7L50 9Z';
const frets = [84, 110, 136, 162, 188, 214, 240].map((x) => `M${x} -8L${x} 8`).join('');
const anchor = [tube('256,0,9 300,0,10 330,0,9'), tube('304,-52,2 326,-38,8 334,0,10 326,38,8 304,52,2')].map((points) => smooth(points));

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

// A tentacle lies flat to the left of its joint. All are cut from one drawing.

const arm = smooth(tube('20,0,34 -30,0,33 -80,0,28 -130,0,22 -180,0,16 -226,0,9 -250,0,4'));
const suckers = [-10, -38, -64, -88, -111, -133, -153, -172, -190, -206, -220].map((x, i) => {
  // Place and size shrink with the index: the first sucker has y 22 and r 1, the eleventh (i = 10)
  // has y 6 and r 0.37. At i = 16 the radius would fall below zero, so a list that long needs
  // smaller steps.
  const [y, r] = [22 - i * 1.6, 1 - i * 0.063];
  return oval(x, y, 9.5 * r, 6 * r, ink) + oval(x, y - 1, 7.4 * r, 4.2 * r, '#ffd0e6');
});
const tentacle =
  line(arm, ink, width * 2) +
  shape(arm, down('#7af0e0', '#1f9fc0 40%', '#3a3fa8')) +
  clipped(arm, shape(smooth('30,12 -80,12 -180,8 -250,2 -250,20 -120,40 30,44'), '#b85ad0')) +
  clipped(arm, dots('-24,-14 -56,-4 -84,-14 -120,-4 -150,-8 -180,-4', '#d8fff0a0', 9)) +
  edge(arm, 'above', width * 1.4, '#ffffff90') +
  clipped(arm, suckers.join(''));

const bends = pointsOf('0,0 -34,0 -66,0 -98,0 -128,0 -156,0 -182,0 -206,0');
export const sections = bends.length;
export const legs = ['legA', 'legB', 'legC', 'legD', 'legE'];

interface Leg extends Pick<Limb, 'at' | 'angle' | 'mirrored' | 'scale'> {
  depth: number;
  /** Degrees from one section to the next. */
  curl: number;
}

/** The sections of one tentacle. The first tentacle brings the pictures. */
export function leg(number: number, { depth, curl, ...root }: Leg): Record<string, Limb> {
  const name = legs[number];
  const limbs = bends.map(([x], i): [string, Limb] => {
    // `bends` counts from the origin of the drawing, but a section is placed from its parent's
    // joint: section 2 gets -66 - -34 = -32. Scale and mirroring are set on the first section
    // alone.
    const joined = i === 0 ? { on: 'hips', ...root } : { on: `${name}${i - 1}`, at: x - (bends[i - 1]?.[0] ?? 0), angle: curl };
    // Section 2 is cut from -66 to -98. The first and the last use 999 and -999, far outside the
    // drawing, so that neither the root at 20 nor the tip at -250 is cut off.
    const look =
      number === 0 ? { picture: slice(tentacle, [x, 0], bends[i + 1]?.[0] ?? -999, i === 0 ? 999 : x) } : { like: `${legs[0]}${i}` };
    // The thin end lies below the thick one.
    return [`${name}${i}`, { ...joined, ...look, depth: depth - i * 0.01 }];
  });
  return Object.fromEntries(limbs);
}
