import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp, wave } from '../motion';
import { burst, fading, layered, shake } from '../strikes';
import { ready, struck } from './fighter';

/** Hot breath that begins at `start`. */
const snort = (start: number) => ({
  bones: {
    steam: { x: ease(start, -10, start + 0.7, 46), scaleX: ease(start, 0.3, start + 0.7, 1.5), scaleY: ease(start, 0.4, start + 0.7, 1.5) },
  },
  slots: { steam: { alpha: ease(0, 0, start, 0, start + 0.12, 0.95, start + 0.7, 0) } },
});

/** He walks heavily. With each step the ground sinks a little, and his horns and shoulders sway. */
const run = layered(
  ready(3.2, 2),
  {
    bones: {
      whole: {
        y: wave(3.2, 9, { beats: 4, lag: 0.1, middle: 3 }),
        x: wave(3.2, 6, { beats: 4, lag: 0.35 }),
        angle: wave(3.2, 3.4, { beats: 2 }),
        scaleY: wave(3.2, 0.018, { beats: 4, lag: 0.1, middle: 1 }),
      },
      nearLeg: { angle: wave(3.2, 27, { beats: 2, middle: 4 }), y: wave(3.2, 10, { beats: 2, lag: 0.25, middle: 6 }) },
      farLeg: { angle: wave(3.2, 27, { beats: 2, lag: 0.5, middle: -8 }), y: wave(3.2, 10, { beats: 2, lag: 0.75, middle: 6 }) },
      chest: { angle: wave(3.2, 3, { beats: 2, lag: 0.1, middle: -3 }) },
      head: { angle: wave(3.2, 4, { beats: 2, lag: 0.35, middle: 2 }), y: wave(3.2, 5, { beats: 4, lag: 0.3 }) },
      plumes: { angle: wave(3.2, 1, { beats: 2, lag: 0.45 }) },
      farArm: { angle: wave(3.2, 22, { beats: 2 }) },
      farFore: { angle: wave(3.2, 12, { beats: 2, lag: 0.15, middle: 6 }) },
      nearArm: { angle: wave(3.2, 6, { beats: 2, lag: 0.5 }) },
      weapon: { angle: wave(3.2, 4, { beats: 2, lag: 0.65 }) },
      pauldron: { angle: wave(3.2, 4, { beats: 2, lag: 0.6 }), y: wave(3.2, 3, { beats: 4, lag: 0.4 }) },
    },
  },
  snort(1.3),
);

/** The bull king's animations. `slots` are all slots that he shows. */
export const bullMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  run,

  // He lands heavily, straightens up, and swings the axe once around his head.
  '1': leadInto(
    run,
    layered(
      ready(3, 2, 0.6),
      {
        bones: {
          whole: {
            y: [...sharp(0, 700), ...sharp(0.5, 0), ...ease(0.66, -34, 0.95, 0)],
            x: shake(0.52, 0.9, 9),
            scaleX: ease(0.46, 0.92, 0.58, 1.2, 0.8, 0.96, 1, 1),
            scaleY: ease(0.46, 1.12, 0.58, 0.74, 0.8, 1.06, 1, 1),
            angle: ease(1, 0, 1.4, 6, 1.8, -6, 2.4, 0),
          },
          head: { angle: ease(0, 0, 0.55, -16, 1, -14, 1.4, 14, 2, 8, 2.6, 0) },
          nearArm: { angle: ease(0, 0, 0.9, 0, 1.3, -90, 2.1, -90, 2.5, 0) },
          nearFore: { angle: ease(0, 0, 0.9, 0, 1.3, 40, 2.1, 40, 2.5, 0) },
          weapon: { angle: [...ease(0, 0, 1.2, 0), ...sharp(2.2, -720, 2.2, 0)] },
          farArm: { angle: ease(0, 0, 1, 0, 1.4, 80, 2.1, 70, 2.6, 0) },
          ...burst(0.5, 1.8).bones,
        },
        slots: burst(0.5, 1.8).slots,
      },
      snort(1.5),
    ),
  ),
  hurt: layered(ready(0.6, 1, 0.4), { bones: struck(0.6) }),

  // He staggers, sinks to his knees and falls down.
  die: layered(ready(2, 2, 0.4), {
    bones: {
      whole: {
        x: shake(0, 0.4, 12),
        angle: ease(0, 0, 0.4, 10, 0.8, -8, 1.1, 6, 1.5, -84),
        y: ease(0, 0, 1.1, 0, 1.5, -110),
        scaleY: ease(1.45, 1, 1.55, 0.86, 1.7, 1),
      },
      head: { angle: ease(0, 0, 0.3, 16, 0.8, -14, 1.3, 6) },
      ...burst(1.3, 1.2).bones,
    },
    slots: {
      ...fading(
        slots.filter((name) => !/steam|ring|flash/.test(name)),
        ease(0, 1, 1.7, 1, 2, 0),
      ),
      ...burst(1.3, 1.2).slots,
      eyes: { picture: [[0, 'eyesCaught']], alpha: ease(0, 1, 1.7, 1, 2, 0) },
    },
  }),
});
