/*
 * Draws a swordfish from the side with its head towards positive x, and hands the pieces to
 * `swimmer`, which gets the trunk, the spine and the moving parts. All outlines share one
 * coordinate system in which y grows downwards, so a joint can be read directly against the
 * outline that turns on it. The spine points run from 22 back to -100, so the stretch in front of
 * 22 has no point of its own.
 */
import { blend, clipped, down, line, shape, slant, smooth } from '#art/draw';
import { drawFin, type Fin } from '#art/fish/fin';
import { eyes } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#2a0f4d';
const width = 3.2;
const skin = slant('#c9a2ff', '#7b3fe0 40%', '#3f1a9c');
const sail = down('#ff8ad0', '#c02fb0 55%', '#5a1ea0');

/**
 * The sword part uses this outline three times, for the ink, the fill and the clip of the gloss.
 * The ink is drawn first at 6.4, and the fill hides its inner half, which leaves 3.2 like the
 * other outlines.
 */
const sword = '88,-8 88,-8 140,-10 222,-5 222,-5 150,2 92,8 92,8';

const body = trunk({
  outline: '104,-6 94,-20 70,-34 30,-40 -14,-34 -62,-19 -104,-8 -114,0 -104,8 -62,20 -14,33 30,38 64,33 84,24 92,14 100,8',
  paint: skin,
  ink,
  width,
  belly: '110,8 70,14 20,14 -40,10 -114,3',
  bellyPaint: down('#ffe9ff', '#d9b8f5'),
  marks: line(
    'M28 -50Q16 -20 24 20M4 -50Q-8 -20 -1 18M-20 -48Q-30 -18 -25 14M-44 -44Q-52 -14 -48 10M-68 -40Q-74 -10 -72 8',
    '#7df0ff70',
    5,
  ),
  gloss: '84,-20 62,-31 26,-35 -16,-29 -66,-14 -16,-23 28,-27 64,-23',
});

/**
 * The rays are the ink colour written out with an alpha, so they must be changed together with
 * `ink`. `more` is spread last and can replace them.
 */
const fin = (root: string, tips: string, more?: Partial<Fin>) => drawFin({ root, tips, rays: '#2a0f4d55', ...more }, skin, ink, width);

export default swimmer({
  body,
  beat: 0.7,
  swing: 26,
  spine: '22,0 4,0 -14,0 -32,0 -50,0 -68,0 -86,0 -100,0',
  parts: {
    tail: {
      drawing: fin('-102,-7 -102,7', '-124,-34 -152,-66 -160,-66 -146,-34 -128,0 -146,34 -160,66 -152,66 -124,34'),
      joint: [-106, 0],
      behind: true,
      flap: 14,
      lag: 0.8,
    },
    sail: {
      drawing: fin('62,-30 -58,-16', '58,-64 44,-88 22,-92 2,-84 -16,-74 -34,-62 -50,-48 -66,-36', {
        notch: 0.14,
        border: '#ffd0f0b0',
        paint: sail,
      }),
      joint: [16, -34],
      behind: true,
      flap: 2,
      lag: 0.4,
    },
    sword: {
      drawing:
        line(smooth(sword), ink, width * 2) +
        shape(smooth(sword), down('#fff6d0', '#f3b33d 55%', '#a5601a')) +
        clipped(smooth(sword), line('M88 -7L222 -4', '#ffffffb0', 3)) +
        line('M112 -6Q116 -1 112 4M126 -6Q130 -1 126 3', '#7a3d0c', 2.4),
      joint: [92, 0],
      behind: true,
    },
    keel: {
      drawing: fin('-34,24 -58,18', '-46,42 -66,50 -74,46 -68,30'),
      joint: [-46, 22],
      behind: true,
    },
    eye: eyes(66, -8, 10.5, { ink, iris: '#6ff0ff', skin: blend('#7b3fe0', ink, 0.2), brow: '48,-22 80,-15' }),
    face: { drawing: line('M102 6Q84 17 66 13', ink, 3) + line('M42 -12Q34 4 42 20', ink, 3), joint: [70, 10] },
    fin: {
      drawing: fin('36,12 20,18', '14,44 -14,62 -24,58 -12,38 4,22', { paint: sail }),
      joint: [28, 15],
      flap: 14,
      lag: 0.3,
    },
  },
  // The times are fractions of `run`, so the thrust keeps its place at any length. For a run of 2
  // seconds it draws back to -10 at 1.12, reaches 22 at 1.28 and rests from 1.7. Both ends are 0,
  // so the loop joins without a jump.
  own: ({ run }) => ({
    // Once in each loop, the swordfish thrusts its sword forwards.
    run: { bones: { whole: { x: ease(0, 0, run * 0.5, 0, run * 0.56, -10, run * 0.64, 22, run * 0.85, 0, run, 0) } } },
  }),
});
