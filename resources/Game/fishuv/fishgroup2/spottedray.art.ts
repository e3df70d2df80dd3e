/*
 * Draws a flat fish by making one half and mirroring it, then flaps the disc by moving its points.
 * `swim` bends disc, light and trunk together, so the spots, eyes and glow follow the wings. The
 * tail and rear fins stay outside that bend and are painted first, which tucks their front ends
 * under the disc.
 */
import {
  bentDrawing,
  clipped,
  dots,
  down,
  eye,
  faded,
  fitted,
  line,
  type Point,
  pointsOf,
  shape,
  slant,
  smooth,
  solid,
  strip,
} from '#art/draw';
import { drawArm } from '#art/fish/arm';

// The ray is seen from above, so everything that is drawn on one side is also on the other.
const ink = '#4a1a10';
const mirror = ([x, y]: Point): Point => [x, -y];
/**
 * Points on the middle line would come out twice, so the lists hold points from one side.
 */
const both = (text: string) => [...pointsOf(text), ...pointsOf(text).map(mirror)];
/**
 * The second half runs back from tail to nose, so it is mirrored and reversed. The nose is sliced
 * off and the rear point is absent from its text, because the first half already has both.
 */
const outline = smooth([
  ...pointsOf('78,0 74,-11 62,-24 46,-40 26,-58 4,-74 -18,-82 -28,-78 -26,-64 -30,-46 -40,-28 -52,-12 -58,0'),
  ...pointsOf('78,0 74,-11 62,-24 46,-40 26,-58 4,-74 -18,-82 -28,-78 -26,-64 -30,-46 -40,-28 -52,-12').slice(1).map(mirror).reverse(),
]);
/**
 * These centres are painted at 16, 10.5 and 4, which gives ringed spots.
 */
const large = both('32,-34 9,-53 -14,-67 8,-29 -15,-43 -27,-21');
const small = both('20,-44 -2,-63 -4,-34 24,-22 -3,-49 -11,-24');
const brow = solid(smooth('66,-18 56,-29 40,-28 34,-18 42,-9 58,-9'), slant('#ffd09a', '#f58a52'), ink, 2.2);

const disc =
  solid(outline, slant('#ffc88a', '#f4804a 45%', '#c2403c'), ink, 2.8) +
  clipped(
    outline,
    line(outline, '#fff0c8', 9) +
      dots(large, '#7a2030', 16) +
      dots(large, '#fff6d8', 10.5) +
      dots(large, '#f4804a', 4) +
      dots(small, '#7a2030', 7) +
      dots(small, '#fff6d8', 3.4),
  );
const trunk =
  shape(smooth('70,0 52,-9 20,-13 -16,-12 -56,0 -16,12 20,13 52,9'), down('#ffe9bcd0', '#ffb87890')) +
  dots('22,0 6,0 -9,0 -23,0 -36,0', '#7a2030a0', 5) +
  brow +
  bentDrawing(brow, mirror) +
  eye(52, -18, 8, { ink }) +
  eye(52, 18, 8, { ink }) +
  line('M74 -5Q70 0 74 5', ink, 2.2);
const fins = solid(smooth('-40,0 -48,-20 -66,-28 -76,-18 -62,-4 -62,4 -76,18 -66,28 -48,20'), slant('#ffc88a', '#d8583a'), ink, 2.6);

/** A rising wing looks shorter from above. Its tip follows later and bends back. */
function swim(time: number) {
  const lift = (late: number) => Math.sin(2 * Math.PI * (time - late));
  const beat = ([x, y]: Point): Point => {
    // 0 on the middle line and 1 at the wing tip. Taking the size of y without its sign makes both
    // wings move alike.
    const out = Math.abs(y) / 82;
    // The narrowing grows from the middle and is full from about y 34 outwards. A tip at 82
    // shrinks to about 61 when its lift is 1 and keeps its full width at -1. The factor stays
    // above zero, so the wings cannot cross the middle.
    return [x - 15 * out ** 2 * lift(0.12 + 0.1 * out), y * (1 - 0.13 * Math.min(1, out * 2.4) * (1 + lift(0.1 * out)))];
  };
  // The raised wings reflect the light.
  const light = faded(0.13 * (1 + lift(0)), shape(outline, slant('#fff6c0', '#ffb85c')));
  // Starts inside the rear fins and points straight back. Joining it before them hides its root.
  const tail = { from: [-52, 0], angle: 180, length: 96, width: 7.5, tip: 1.4, wave: 20, waves: 0.9 } as const;
  return drawArm(tail, { paint: '#f4804a', ink, outline: 2.6 }, time) + fins + bentDrawing(disc + light + trunk, beat);
}

export default strip('spottedray', 12, fitted(swim));
