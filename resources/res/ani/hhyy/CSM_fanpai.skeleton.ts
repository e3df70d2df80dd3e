/*
 * Shows a stone gate with a turning whirl in its opening, a pulsing glow and rising sparks. The
 * gate is drawn once and stands still, while the glow, whirl and sparks are limbs with tracks of
 * their own. All of them use one duration, and the motion is chosen so that the end meets the
 * start.
 */
import { clipped, down, glow, line, onBothSides, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { rising } from '#art/effects/scatter';
import { spark } from '#art/festive';
import { ink, thing } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const duration = 2.4;
/**
 * Common centre of glow, gate and whirl. They have to share it, or the whirl would turn off centre
 * in the opening.
 */
const middle = -36;
/**
 * A circle made of four curves. The factor 0.5523 places the control points so that each curve
 * comes very close to a quarter circle; for a radius of 36 they lie about 19.9 from the axis
 * points.
 */
const round = (r: number) =>
  `M${-r} 0C${-r} ${-r * 0.5523} ${-r * 0.5523} ${-r} 0 ${-r}C${r * 0.5523} ${-r} ${r} ${-r * 0.5523} ${r} 0C${r} ${r * 0.5523} ${r * 0.5523} ${r} 0 ${r}C${-r * 0.5523} ${r} ${-r} ${r * 0.5523} ${-r} 0Z`;

const arm = smooth('0,0 10,-14 28,-16 36,0 30,20 30,20 24,4 14,-2 4,6');
/**
 * Five equal arms stand 72 degrees apart, and the whirl turns by -216, which is three such steps,
 * so the last frame looks like the first. Another number of arms needs another angle. The clip is
 * needed because an arm's point at 30,20 lies just outside the radius of 36.
 */
const whirl =
  oval(0, 0, 36, 36, glow('#ffffff', '#b89aff 34%', '#5a2ae0 72%', '#1c0870')) +
  clipped(round(36), [0, 72, 144, 216, 288].map((angle) => place(0, 0, shape(arm, '#e8d8ff88'), { angle })).join('')) +
  oval(0, 0, 9, 9, '#ffffff');

const stone = down('#ffffff', '#d8dcf8 40%', '#8a90cc');
/** A round gate in a garden wall, which leads to the next floor. */
const gate =
  solid(round(48), stone, ink, 3.4, {
    marks: line('M-50 0L50 0M0 -50L0 50M-34 -34L34 34M34 -34L-34 34', '#5a5a9a90', 3),
  }) +
  oval(0, 0, 38.5, 38.5, ink) +
  thing('0,-62 9,-50 30,-44 52,-42 58,-46 58,-46 54,-32 34,-34 0,-42 -34,-34 -54,-32 -58,-46 -58,-46 -52,-42 -30,-44 -9,-50', '#26b89a', 3);
const step = thing('-46,40 -46,40 46,40 46,40 54,52 54,52 -54,52 -54,52', '#c8ccf0', 3) + onBothSides(line('M18 46L38 46', '#ffffff', 3));

/**
 * The result holds limbs, bones and slots, and all three have to be spread into the export for the
 * sparks to appear and move.
 */
const sparks = rising('spark', {
  things: [spark],
  count: 7,
  duration,
  wide: 62,
  high: 84,
  from: [0, 8],
  size: 0.44,
  sway: 5,
  glow: true,
  depth: 3,
  seed: 5,
});

/** A cell of the garden that contains the gate to the next floor. */
export default {
  ...figure({
    root: { at: [0, 0] },
    shine: {
      on: 'root',
      at: [0, middle],
      picture: picture(150, 150, oval(0, 0, 74, 74, glow('#d8b0ffc0', '#9a6af060 60%', '#7a4af000'))),
      glow: true,
    },
    gate: { on: 'root', at: [0, middle], picture: picture(136, 136, gate + step, [68, 70]) },
    whirl: { on: 'root', at: [0, middle], picture: picture(76, 76, whirl) },
    ...sparks.limbs,
  }),
  animations: {
    animation: {
      duration,
      bones: {
        shine: both(wave(duration, 0.1, { beats: 2, middle: 1 })),
        whirl: { angle: sharp(0, 0, duration, -216), ...both(wave(duration, 0.02, { beats: 2, middle: 1 })) },
        ...sparks.bones,
      },
      slots: sparks.slots,
    },
  },
} satisfies SkeletonSource;
