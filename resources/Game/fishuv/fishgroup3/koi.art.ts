/*
 * Draws a koi from above, so the body and its paired fins mirror each other across y 0. The silky
 * fins all come from one helper and lie under the body, which hides their roots. The barbels are
 * also tucked under the head, while the back ridge, eyes and glints go on top. A slow winding
 * motion carries the whole fish, and the fins add their own swing to it.
 */
import { clipped, eye, glow, line, lines, oval, shape, slant, smooth, strip } from '#art/draw';
import { scales } from '#art/fish/marks';
import { jointed } from '#art/fish/parts';
import { twinkle } from '#art/fish/shine';
import { veil } from '#art/fish/veil';
import { winding } from '#art/fish/winding';
import { trunk } from '#art/skeletons/trunk';

const ink = '#6b1f08';
const width = 3;

// The koi is seen from above.
const crown = smooth('92,0 84,-15 66,-20 52,-10 56,4 50,14 66,20 84,14');
const saddle = smooth('34,-40 2,-40 -8,-16 2,-4 -4,8 12,16 26,4 40,-8');
/**
 * The three patches are fills without an outline, and the scales are drawn after them so that the
 * pattern runs across patches and plain skin alike.
 */
const patch = smooth('-22,40 -60,40 -62,6 -46,-4 -36,8 -22,6');
/**
 * Each outline point above the centre line has a twin below it, such as 88,-27 and 88,27. Change
 * them in pairs to keep the fish symmetric.
 */
const body = trunk({
  outline: '106,0 103,-14 88,-27 58,-34 20,-35 -20,-28 -58,-16 -92,-7 -104,0 -92,7 -58,16 -20,28 20,35 58,34 88,27 103,14',
  paint: slant('#fffcd8', '#ffe060 35%', '#ffb325 70%', '#e8840c'),
  ink,
  width,
  dusk: '#b84a08',
  marks: [crown, saddle, patch].map((d) => shape(d, slant('#ff7a3c', '#ee2a1c'))).join('') + scales([-92, -42], [48, 42], 15, '#a8480c80'),
  gloss: '92,-15 80,-24 56,-29 18,-30 -20,-24 -58,-12 -20,-17 18,-21 56,-21 80,-16',
});

/**
 * The front pair of fins leaves out fork and rays, so veil receives undefined for both there. The
 * tail and rear fins set them.
 */
const silk = (root: readonly [number, number], angle: number, spread: number, length: number, fork?: number, rays?: number) =>
  veil({ root, angle, spread, length, fork, rays, paint: glow('#ffc23e', '#ffe08a 45%', '#fffbe8'), ink, width: 2.6, fold: '#ff9a2a60' });

/**
 * The ridge is stroked with ink first and filled afterwards, which leaves about 2 units of
 * outline. Its short slanting lines run past the edge and are clipped to this same path.
 */
const ridge = smooth('30,1 30,1 8,-8 -24,-9 -54,-5 -54,-5 -46,0 -20,2 8,3');

/**
 * Paired fins have opposite angles and opposite swings but equal phases, for example 13 and -13,
 * so both sides open and close together. The tail given to winding, -110, is near the end of the
 * body at -104, not at the end of the long silk.
 */
export default strip(
  'koi',
  12,
  jointed(
    0.74,
    [
      { drawing: silk([-94, 0], 180, 96, 118, 0.34, 8), joint: [-94, 0], swing: 10, soft: 0.6, phase: 0.95 },
      { drawing: silk([44, -26], -118, 84, 86), joint: [44, -26], swing: 13, soft: 0.5 },
      { drawing: silk([44, 26], 118, 84, 86), joint: [44, 26], swing: -13, soft: 0.5 },
      { drawing: silk([-34, -18], -142, 66, 58, -0.2, 5), joint: [-34, -18], swing: 12, soft: 0.5, phase: 0.7 },
      { drawing: silk([-34, 18], 142, 66, 58, -0.2, 5), joint: [-34, 18], swing: -12, soft: 0.5, phase: 0.7 },
      {
        drawing: lines('M98 -9Q112 -12 118 -24M98 9Q112 12 118 24', [ink, 6], ['#ffd848', 2.6]),
      },
      { drawing: body },
      {
        drawing:
          line(ridge, ink, 4) +
          shape(ridge, slant('#fffbe8', '#ffd060')) +
          clipped(ridge, line('M20 -12L10 6M4 -12L-6 6M-12 -12L-22 6M-28 -12L-38 6', '#ff9a2a90', 2)),
      },
      {
        drawing:
          oval(72, -12, 9, 6, glow('#ff5a5a90', '#ff5a5a00')) +
          eye(82, -23, 11, { ink }) +
          eye(82, 23, 11, { ink }) +
          line('M104 -6Q98 0 104 6', ink, 2.6),
      },
      { drawing: (time) => twinkle(44, -22, 17, time, 0.2) + twinkle(-40, 2, 14, time, 0.5) + twinkle(-2, 22, 12, time, 0.8) },
    ],
    (time) => winding({ nose: 106, tail: -110, swing: 0.075, waves: 0.8, head: 0.2 }, time),
  ),
);
