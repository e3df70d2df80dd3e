/*
 * Draws a ray from above, with glowing lanterns on its beating wings. Only one wing is built; its
 * lanterns are added, both are bent together, and the result is mirrored for the other side. The
 * tail is bent by itself, while the trunk, the scutes and the snout stay still and cover the roots
 * of the moving parts.
 */
import { bentDrawing, blend, clipped, dots, eye, fitted, glow, line, oval, type Point, shape, smooth, strip } from '#art/draw';
import { bothSides, domed, otherSide, trailing } from '#art/fish/fromAbove';

const ink = '#2a0a38';
const hide = '#d04fc6';
/**
 * Only the main hide colour gets its own shadow here; for other colours the choice is left to
 * domed.
 */
const part = (outline: string, colour = hide, width = 3.4) =>
  domed(smooth(outline), colour, ink, { width, dark: colour === hide ? '#86208e' : undefined, rim: '#ffc0f0' });

/**
 * The wing lies wholly at y = 0 and below zero, with its root on the middle line. The beat relies
 * on this, since it measures the way to the tip by negative y.
 */
const wingOutline = smooth('66,-14 60,-40 40,-74 10,-104 -28,-128 -40,-124 -34,-96 -44,-66 -64,-38 -84,-12 -84,0 66,0');
const wing =
  domed(wingOutline, hide, ink, { width: 3.6, dark: '#86208e', rim: '#ffc0f0' }) +
  clipped(wingOutline, line('M52 -36Q10 -60 -34 -124M30 -22Q-10 -50 -40 -84M4 -14Q-30 -30 -58 -46', '#6a1a7a90', 5));

/**
 * A triangle 12 wide whose tip is 2 ahead of its middle, so the fang leans forward.
 */
const fang = (x: number, y: number, size: number) => `M${x - 6} ${y}L${x + 2} ${y - size}L${x + 6} ${y}Z`;
const teeth = [fang(86, -20, 13), fang(101, -16, 15), fang(116, -14, 12), fang(131, -15, 14), fang(146, -18, 15), fang(159, -16, 10)].join(
  '',
);
/**
 * The teeth are painted before the snout, which covers their roots and leaves only the points
 * standing out at the sides.
 */
const snout =
  bothSides(line(teeth, ink, 6) + shape(teeth, '#fffbe8')) +
  part('44,-32 66,-36 82,-26 104,-18 126,-16 144,-22 162,-20 172,-8 173,0 172,8 162,20 144,22 126,16 104,18 82,26 66,36 44,32', hide, 3.6) +
  line('M88 0L138 0', '#6a1a7a80', 4) +
  bothSides(
    part('146,-4 148,-13 160,-14 165,-7 158,-2', '#e878da', 2.4) +
      oval(158, 8, 3.2, 2.4, ink) +
      dots('94,9 106,7 118,7', '#6a1a7a', 4.4) +
      part('48,-18 54,-38 74,-39 82,-24 72,-12', '#e878da', 3) +
      eye(66, -26, 11, { ink, iris: '#ffd21e' }),
  );

const trunk = part('64,0 58,-24 24,-34 -24,-28 -70,-14 -96,0 -70,14 -24,28 24,34 58,24');
/**
 * Seven pairs of scutes along the back. The index is added to the negative heights, so they shrink
 * towards the tail, from 14 to 8 at their highest point.
 */
const scutes = [44, 26, 8, -10, -28, -46, -62]
  .map((x, i) => bothSides(part(`${x + 9},-3 ${x + 2},${-14 + i} ${x - 12},${-10 + i} ${x - 7},-2`, '#ffa62e', 2.4)))
  .join('');
const tail =
  part('-80,-11 -80,-11 -130,-8 -164,-4 -190,0 -190,0 -164,4 -130,8 -80,11 -80,11') +
  Array.from({ length: 8 }, (_, i) => {
    const x = -86 - i * 14;
    // The thorns' distance from the middle falls from 9 to 4.1, as the tail gets thinner.
    const half = 9 - i * 0.7;
    return bothSides(part(`${x + 6},${-half + 3} ${x - 10},${-half - 8} ${x - 10},${-half - 8} ${x - 6},${-half + 4}`, '#ffa62e', 2.2));
  }).join('');

/** The lanterns on a wing, from the shoulder to the tip: their places and sizes. */
const lanterns: readonly (readonly [number, number, number])[] = [
  [34, -44, 9],
  [8, -60, 11.5],
  [-13, -87, 10],
  [-29, -110, 6.6],
  [-18, -40, 9.4],
  [-39, -64, 7.6],
  [-50, -34, 7],
];

function lamps(time: number) {
  return lanterns
    .map(([x, y, r]) => {
      // A lantern is brightest when time equals -y / 130, so the light runs outwards: at about
      // 0.26 for y = -34 and 0.85 for y = -110. The value stays between 0 and 1, as the blending
      // below needs a share.
      const bright = 0.5 + 0.5 * Math.cos(2 * Math.PI * (time + y / 130));
      // The halo grows from 1.2 to 2.5 times the lantern's radius, for example from 12 to 25 for a
      // radius of 10. The lantern itself keeps its size and only changes colour.
      return (
        oval(x, y, r * (1.2 + 1.3 * bright), r * (1.2 + 1.3 * bright), glow('#fff6b0', '#fff09ac0 50%', '#ffd0f000')) +
        oval(x, y, r + 2.4, r + 2.4, ink) +
        oval(
          x,
          y,
          r,
          r,
          glow(blend('#ffc83a', '#ffffff', bright), `${blend('#ff9a1e', '#fff6a0', bright)} 60%`, blend('#e0601a', '#ffc83a', bright)),
        )
      );
    })
    .join('');
}

/** The wings beat like a bird's. Seen from above, their tips move inwards, later than the rest. */
function swim(time: number) {
  const beat = ([x, y]: Point): Point => {
    // Zero up to 20 from the middle line, so the root doesn't move, and about 0.98 at the tip.
    const far = Math.max(0, -y - 20) / 110;
    const lift = Math.sin(2 * Math.PI * (time - 0.22 * far));
    // The wing only ever gets shorter, never longer than drawn: the tip at y = -128 moves in as
    // far as about -95. The lag in both sines grows with far, so the movement runs out along the
    // wing.
    return [x + 9 * far * Math.sin(2 * Math.PI * (time - 0.25 - 0.2 * far)), y * (1 - 0.13 * far ** 0.6 * (1 + lift))];
  };
  // The mirroring has to come after the bending, because beat leaves points with positive y where
  // they are. It also keeps the two wings in step.
  const half = bentDrawing(wing + lamps(time), beat);
  return bentDrawing(tail, trailing(time, -70, 145, 26)) + otherSide(half) + half + trunk + scutes + snout;
}

export default strip('lanternray', 12, fitted(swim));
