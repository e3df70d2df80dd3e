import { finger, fist } from '#art/glove';
import { cut } from '#art/skeletons/cut';
import { ease } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** A hand that taps again and again on the point where the game puts it. */
export default {
  pictures: { fist: cut(fist, [0, 0]), finger: cut(finger, [4, 70]) },
  bones: [
    { name: 'root' },
    { name: 'hand', parent: 'root', angle: 32, scaleX: 0.72, scaleY: 0.72 },
    { name: 'finger', parent: 'hand', x: 4, y: -70 },
  ],
  slots: [
    { name: 'fist', bone: 'hand', picture: 'fist' },
    { name: 'finger', bone: 'finger', picture: 'finger' },
  ],
  animations: {
    tap: {
      duration: 1.2,
      bones: {
        hand: {
          x: ease(0, 16, 0.35, 0, 0.55, 0, 1.2, 16),
          y: ease(0, -18, 0.35, 0, 0.55, 0, 1.2, -18),
          angle: ease(0, -6, 0.35, 0, 0.55, 0, 1.2, -6),
        },
        finger: { angle: ease(0, -12, 0.35, 3, 0.55, 3, 1.2, -12) },
      },
    },
  },
} satisfies SkeletonSource;
