/*
 * Draws an electric eel whose light runs along the body while sparks leap over its skin. The
 * outline is computed by row, so back and belly mirror each other, and the lightning mark is laid
 * over the belly colour inside the body. Two parts are functions of time: charge is painted first,
 * behind everything, and sparks last, on top. The winding motion at the end takes its nose and
 * tail from the ends of the body outline.
 */
import { down, eye, line, lines, type Point, pointsOf, polygon, shape, slant, smooth, strip } from '#art/draw';
import { frill } from '#art/fish/frill';
import { jointed } from '#art/fish/parts';
import { halo, spark } from '#art/fish/shine';
import { veil } from '#art/fish/veil';
import { winding } from '#art/fish/winding';
import { trunk } from '#art/skeletons/trunk';

const ink = '#120c3a';
const width = 3.2;
/**
 * Has to stay a six-digit hex colour, since the body appends two alpha digits to it for the glow
 * of the bolt.
 */
const light = '#58e8ff';
const fins = slant('#fff07a', '#ff9a2a', '#e0502a');

/**
 * One path stroked three times in the body, at widths 11, 5 and 1.8. The widest goes first, so
 * each thinner stroke stays visible as a brighter core.
 */
const bolt = 'M108 -3L82 -17L86 -4L50 -18L54 -5L18 -17L22 -4L-14 -15L-10 -3L-46 -12L-42 -2L-78 -9L-74 -1L-108 -5L-140 -1';

/** The back or the belly, with so many points that they stay smooth in every loop. */
const row = (from: number, to: number, side: number) =>
  Array.from({ length: 14 }, (_, i): Point => {
    // Fourteen points including both ends, hence the division by 13. The body asks for the back
    // from front to tail and the belly from tail to front, which keeps the outline one continuous
    // loop.
    const x = from + ((to - from) * i) / 13;
    // Half the thickness grows from 4 at x -162 to 29 at x 68 and is capped from there on. Further
    // back than -162 the fractional power of a negative number would give NaN.
    return [x, side * (4 + 25 * Math.min(1, ((x + 162) / 230) ** 0.75))];
  });

const body = trunk({
  outline: [[163, 6], [158, -12], [143, -25], ...row(118, -150, -1), [-162, 0], ...row(-150, 118, 1), [146, 25], [159, 17]],
  paint: down('#d29cff', '#9a4cf0 40%', '#6424b8'),
  ink,
  width,
  rim: light,
  marks:
    shape(
      smooth('166,10 130,9 90,7 50,7 10,6 -30,5 -70,4 -110,2 -166,1 -166,12 -110,34 -70,36 -30,38 10,40 50,42 90,42 130,42 166,40'),
      down('#ffe052', '#ffab2a 60%', '#ff7a2a'),
    ) + lines(bolt, [`${light}60`, 11], ['#ffe93e', 5], ['#fffde0', 1.8]),
  gloss: '146,-19 116,-25 86,-25 56,-24 26,-23 -6,-22 -40,-19 -80,-15 -110,-10 -80,-11 -40,-13 -6,-15 26,-16 56,-17 86,-18 116,-18',
});

const seam = frill({
  root: '84,28 20,25 -40,20 -100,12 -152,3',
  tips: '72,42 54,47 36,48 18,47 0,46 -18,44 -36,42 -54,39 -72,36 -90,32 -108,28 -126,24 -144,18 -162,8',
  paint: fins,
  ink,
  width,
  border: light,
});

/** Sparks that jump from one place of the skin to another. Each takes a different way. */
const leaps = [
  '92,-28 66,-76 30,-26',
  '-30,44 -58,82 -96,30',
  '-44,-20 -78,-62 -112,-12',
  '70,42 40,84 6,46',
  '28,-26 -4,-74 -42,-20',
  '-100,28 -128,58 -158,8',
];
function sparks(time: number) {
  // Turns time into a whole step, matching the 12 given to strip, so that it can index the leaps.
  // Time must not be negative, or the remainder would miss the array.
  const now = Math.round(time * 12);
  return [0, 3]
    .map((i) => {
      // The offsets 0 and 3 pick two different leaps out of six at every step; at time 0.25 these
      // are numbers 3 and 0. Each string must hold three points: start, peak and end.
      const [from, over, to] = pointsOf(leaps[(now + i) % leaps.length] as string) as [Point, Point, Point];
      return (
        halo(over[0], (over[1] + from[1]) / 2, 34, light, 0.6) +
        spark(from, over, to, now * 7 + i, light) +
        halo(...from, 11, '#ffffff') +
        halo(...to, 11, '#ffffff')
      );
    })
    .join('');
}
/**
 * Four glows travel from x 130 to -160, a quarter of a cycle apart. At time 0 they stand at 130,
 * 57.5, -15 and -87.5, and at time 1 they are back in the same places, so the loop has no jump.
 */
const charge = (time: number) => [0, 1, 2, 3].map((i) => halo(130 - ((time + i / 4) % 1) * 290, 0, 46, light, 0.55)).join('');

export default strip(
  'electriceel',
  12,
  jointed(
    0.84,
    [
      { drawing: charge },
      { drawing: seam },
      { drawing: body },
      {
        drawing:
          shape(smooth('160,9 160,9 138,9 118,4 118,4 132,18 156,15'), '#5a1040') +
          shape(polygon('152,9 148,14 144,9') + polygon('141,9 137,14 133,9'), '#fff') +
          line('M160 9Q138 11 117 3', ink, 2.6) +
          eye(130, -10, 10, { iris: '#ffe23e', ink }) +
          line('M116 -22L142 -18', ink, 4.5),
      },
      {
        drawing: veil({ root: [92, 14], angle: 172, spread: 110, length: 38, rays: 4, paint: fins, ink, width: 2.8, hem: light }),
        joint: [92, 14],
        swing: 22,
      },
      { drawing: sparks },
    ],
    (time) => winding({ nose: 162, tail: -162, swing: 0.085, waves: 1.15, head: 0.3 }, time),
  ),
);
