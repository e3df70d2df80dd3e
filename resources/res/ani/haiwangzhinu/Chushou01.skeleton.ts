/*
 * Assembles a sea attack from ready parts: arms in their standing pose with fighting tracks, three
 * splashes, a field of bubbles and a dark veil. The times of the blows and the duration come from
 * one module, which keeps arms, splashes and 'slam' events together.
 */
import { picture, shape } from '#art/draw';
import { rising } from '#art/effects/scatter';
import { bubble } from '#art/effects/smoke';
import { splash } from '#art/effects/splash';
import { cut } from '#art/skeletons/cut';
import { farSide } from '#art/skeletons/farSide';
import { figure } from '#art/skeletons/figure';
import { ease } from '#art/skeletons/motion';
import { ring, seaArms } from '#art/skeletons/seaKing/arm';
import { duration, fighting, first, last, second, standing } from '#art/skeletons/seaKing/wrath';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The second and third splash borrow their look from 'one', so that one has to stay. The last blow
 * gets nearly twice the size.
 */
const splashes = [
  splash('one', { at: [70, 80], time: first, size: 0.9, seed: 3 }),
  splash('two', { at: [-80, 60], time: second, seed: 5, like: 'one' }),
  splash('three', { at: [0, 50], time: last, size: 1.7, seed: 7, like: 'one' }),
];
/**
 * They rise for the whole animation, over a width slightly greater than its 1136.
 */
const bubbles = rising('bubble', {
  things: [bubble],
  count: 22,
  duration,
  wide: 1180,
  high: 1000,
  sway: 16,
  from: [0, 480],
  size: 1.1,
  depth: 4.8,
  seed: 5,
});

/**
 * The veil's picture is tiny and enlarged to 1500 by 1200, which covers the scene. It darkens to
 * 0.45 and lifts from second 4 on, so `duration` must be longer than 4.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  dusk: { on: 'root', at: [0, 0], scale: 30, picture: picture(50, 40, shape('M-25 -20H25V20H-25Z', '#0a0636')), alpha: 0, depth: -1 },
  ...seaArms(standing).limbs,
  ring: { on: 'left4', at: -7, picture: cut(ring), depth: 3.5 },
  ringRight: { on: 'right3', at: -14, like: 'ring', depth: 4.5 },
  ...Object.assign({}, ...splashes.map(({ limbs }) => limbs)),
  ...bubbles.limbs,
});

/**
 * The sea king's arms rise out of the deep, hit the water three times and sink. The animation is 1136 wide, and the room stretches it to
 * its own width.
 */
export default {
  ...farSide(skeleton, 0xa89ad0),
  animations: {
    animation: {
      duration,
      bones: { ...fighting, ...Object.assign({}, ...splashes.map(({ bones }) => bones)), ...bubbles.bones },
      slots: {
        dusk: { alpha: ease(0, 0, 0.5, 0.45, 4, 0.45, duration, 0) },
        ...Object.assign({}, ...splashes.map(({ slots }) => slots)),
        ...bubbles.slots,
      },
      events: [
        [first, 'slam'],
        [second, 'slam'],
        [last, 'slam'],
      ],
    },
  },
} satisfies SkeletonSource;
