/*
 * Draws the long, tapering body, its tail, an arm and a flame for the back as SVG strings. `girth`
 * holds the half width at a few places and `halfAt` fills in between them. The belly, its plates
 * and the size of the flames are worked out from these two, so a change to the body's shape starts
 * at `girth`.
 */
import { clipped, down, line, type Point, type Points, pointsOf, shade, shape, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { fire, horn, ink, jade, piece, width } from './look';

// The body is drawn lying flat to the left of the neck, with its back up.

export const sections = 24;
/**
 * 24 sections of 34 cover 816 of the trunk's 864 units, so these numbers and `girth` have to fit
 * each other.
 */
export const step = 34;

/**
 * The places must run from right to left, because `halfAt` takes the first one that is not to the
 * right of x.
 */
const girth: readonly (readonly [x: number, half: number])[] = [
  [34, 30],
  [-30, 33],
  [-110, 42],
  [-210, 48],
  [-320, 47],
  [-430, 41],
  [-540, 33],
  [-650, 24],
  [-750, 15],
  [-830, 8],
];
const halfAt = (x: number) => {
  // Index 0 has no neighbour before it, so a place to the right of 34 uses the first pair as well.
  // x must not be below -830, where the search finds nothing and would also end at the first pair.
  const i = Math.max(
    1,
    girth.findIndex(([at]) => at <= x),
  );
  const [[x0, h0], [x1, h1]] = [girth[i - 1], girth[i]] as [Point, Point];
  // For x = -70 the pair is -30 and -110, which gives 33 + 9 * 40 / 80 = 37.5.
  return h0 + ((h1 - h0) * (x - x0)) / (x1 - x0);
};

const trunk = smooth(tube(girth.map(([x, half]) => [x, 0, half])));
const steps = Array.from({ length: 26 }, (_, i) => 16 - i * 33);

/** A flame that grows on the back where the body is thickest. */
export const spike = piece(smooth('20,-42 14,-66 -6,-86 -34,-98 -34,-98 -26,-72 -30,-42 -6,-34'), fire, {
  light: '#fff6c0b0',
  marks: line('M6 -40Q2 -64 -22 -84', '#b01a3490', 4),
});
/** How much smaller the flame is in each section. */
export const spikeScale = (section: number) => halfAt(-(section + 0.5) * step) / 48;

const bellyEdge = steps.map((x): Point => [x + 20, halfAt(x + 20) * 0.34]);
/**
 * The last two corners lie at y = 60, below the greatest half width of 48. The clip to the trunk
 * cuts off what sticks out.
 */
const belly = smooth([...bellyEdge, [-840, 60], [40, 60]]);
const plates = steps.map((x) => `M${x + 6} ${halfAt(x) * 0.3}Q${x - 14} ${halfAt(x) * 0.7} ${x - 4} ${halfAt(x) + 2}`).join('');

export const body =
  line(trunk, ink, width * 2) +
  shape(trunk, down('#b6ffcf', '#35c993 36%', '#0a6a66')) +
  clipped(
    trunk,
    scales([-840, -54], [50, 30], 23, '#0a5a5890') +
      shape(belly, down('#fff6c4', '#ffc861 55%', '#c97522')) +
      line(plates, '#a6561c', 3.4) +
      line(smooth(bellyEdge, false), ink, 3.4),
  ) +
  clipped(trunk, line(smooth(tube(girth.map(([x, half]) => [x, 0, half * 0.74])).slice(0, girth.length), false), '#f2fff08c', 7)) +
  shape(trunk, shade(ink));

const tailFlames = smooth(
  '14,0 -6,-16 -40,-30 -66,-62 -66,-62 -72,-40 -88,-34 -128,-56 -128,-56 -116,-28 -120,-16 -168,-10 -168,-10 -126,8 -122,18 -146,46 -146,46 -104,32 -88,34 -84,62 -84,62 -56,32 -20,16',
);
/**
 * The five strokes run from the joint towards the five tips of `tailFlames` and stop short of
 * them, so they have to move with the tips.
 */
export const tail = piece(tailFlames, fire, {
  marks: line('M0 0Q-50 -14 -66 -50M0 0Q-70 -16 -116 -46M0 0Q-80 -4 -150 -10M0 0Q-70 10 -130 38M0 0Q-50 14 -78 50', '#b01a3490', 4),
  light: '#fff6c0b0',
});

// An arm points to the right from its shoulder.
const finger = (angle: number) => {
  const turn = (angle * Math.PI) / 180;
  // Turns a finger that lies along the x axis and moves its root to (108, 4). As y points down, 90
  // degrees aims it downwards: (30, -11) goes to (119, 34).
  const turned = (points: Points) =>
    smooth(
      pointsOf(points).map(([x, y]): Point => [108 + x * Math.cos(turn) - y * Math.sin(turn), 4 + x * Math.sin(turn) + y * Math.cos(turn)]),
    );
  return (
    piece(turned('30,-11 48,-12 64,-2 72,18 72,18 54,11 32,11'), horn) + piece(turned('-4,-11 16,-15 34,-12 39,0 34,12 14,13 -4,11'), jade)
  );
};
/**
 * The palm is drawn last because it has to cover the roots of the four fingers.
 */
export const arm =
  piece(smooth('16,8 6,34 -16,50 -16,50 -14,26 -38,30 -38,30 -22,10 -20,-6'), fire, { light: '#fff6c0b0' }) +
  finger(96) +
  finger(-44) +
  finger(-6) +
  finger(34) +
  piece(smooth('-30,-10 -16,-34 18,-36 46,-16 72,-20 100,-22 124,-10 124,16 102,28 74,18 44,26 4,30 -24,18'), jade, {
    marks: scales([-34, -44], [84, 44], 20, '#0a5a5880'),
  });
