/*
 * Lays the monkey king's own keys over the ground movement from `ready`, one animation for each
 * name the figure can play. `skill` stands by itself and is also what `skill1` leads into, so a
 * change to it shows in both. The times of its blows are written out separately: the `strike` at
 * 1.64 goes with `burst(1.64, 1.3)`, and the one at 0.54 falls while the sweep is bright, so they
 * must be moved together. Turns end on whole rounds: -720 looks the same as 0, which lets a track
 * jump back to 0 unseen.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp } from '../motion';
import { burst, fading, layered } from '../strikes';
import { ready, struck } from './fighter';

/**
 * The size he grows to when caught, and the thread between the animations: `skill1` goes from 1 to
 * this by 1.7, `skill` holds it throughout, and `fly` starts from it and is back at 1 by 0.5. Just
 * before he settles in `skill1` he is squashed around it, 1.28 * 1.12 = 1.43 wide and 1.28 * 0.86
 * = 1.10 high.
 */
const large = 1.28;
/**
 * One key at time 0 for each direction, with none after it, keeps him at this size through the
 * whole of `skill`. It is spread into the bone `whole` beside its x, y and angle; a `scaleX` or
 * `scaleY` written after the spread would replace the track and not add to it.
 */
const grown = { scaleX: ease(0, large), scaleY: ease(0, large) };

/** He floats on his cloud and can't keep still: the staff goes round in his hand. */
const idle = layered(ready(4, 2), {
  bones: {
    weapon: { angle: ease(0, 0, 2.2, 0, 3.1, -720, 4, -720) },
    nearArm: { angle: ease(0, 0, 2, 0, 2.3, 34, 3, 34, 3.4, 0) },
    nearFore: { angle: ease(0, 0, 2, 0, 2.3, 22, 3, 22, 3.4, 0) },
  },
  slots: {
    eyes: {
      picture: [
        [0, 'eyes'],
        [1.3, 'eyesShut'],
        [1.42, 'eyes'],
      ],
    },
  },
});

/** First a stroke through everything from the left to the right, then a leap and a blow from above. */
const skill: AnimationSource = layered(ready(2.4, 2), {
  bones: {
    whole: {
      ...grown,
      x: ease(0, 0, 0.3, -50, 0.56, 60, 0.9, 10, 1.2, -20, 1.66, 60, 1.9, 40, 2.4, 0),
      y: ease(0, 0, 0.9, 0, 1.14, -24, 1.45, 150, 1.66, -20, 1.8, 8, 2.4, 0),
      angle: ease(0, 0, 0.3, 12, 0.56, -14, 0.9, 0, 1.14, 6, 1.45, 22, 1.66, -20, 1.9, -12, 2.4, 0),
    },
    nearArm: { angle: ease(0, 0, 0.3, -80, 0.46, -10, 0.6, 70, 0.9, 40, 1.14, 60, 1.45, 164, 1.66, 30, 1.9, 24, 2.4, 0) },
    nearFore: { angle: ease(0, 0, 0.3, -30, 0.6, -70, 0.9, -40, 1.45, -20, 1.66, -88, 1.9, -80, 2.4, 0) },
    weapon: {
      angle: ease(0, 0, 0.3, -40, 0.6, -50, 0.9, 0, 1.45, 30, 1.66, -40, 1.9, -40, 2.4, 0),
      x: ease(0, 0, 0.3, 90, 1.9, 90, 2.4, 0),
    },
    farArm: { angle: ease(0, 0, 0.3, 40, 0.6, -50, 0.9, 0, 1.45, 90, 1.66, -30, 2.4, 0) },
    nearLeg: { angle: ease(0, 0, 0.56, -16, 0.9, 0, 1.45, 34, 1.66, -20, 2.4, 0) },
    farLeg: { angle: ease(0, 0, 0.56, 14, 0.9, 0, 1.45, 50, 1.66, 20, 2.4, 0) },
    sweep: {
      x: sharp(0.42, -60, 0.72, 90),
      scaleX: sharp(0.42, 0.8, 0.72, 1.7),
      scaleY: sharp(0.42, 0.9, 0.72, 1.3),
      angle: sharp(0, -6, 1, -6, 1.01, -70),
    },
    ...burst(1.64, 1.3).bones,
  },
  slots: {
    cloud: { alpha: [[0, 0]] },
    sweep: { alpha: ease(0, 0, 0.4, 0, 0.5, 1, 0.62, 0.9, 0.78, 0) },
    ...burst(1.64, 1.3).slots,
  },
  events: [
    [0.54, 'strike'],
    [1.64, 'strike'],
  ],
});

/** What the monkey king can do. `slots` are all that he shows. */
export const monkeyMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  idle,
  hurt: layered(ready(0.6, 1, 0.4), { bones: struck(0.6), slots: { eyes: { picture: [[0, 'eyesCaught']] } } }),

  // Caught, he only laughs, turns head over heels, and grows.
  skill1: leadInto(
    skill,
    layered(ready(2.4, 2), {
      bones: {
        whole: {
          y: ease(0, 0, 0.25, -30, 0.8, 190, 1.3, 0, 1.45, -16, 1.7, 0),
          angle: [...ease(0, 0, 0.25, 0), ...sharp(1.25, -720, 1.25, 0)],
          scaleX: ease(0, 1, 0.25, 1.1, 0.5, 0.8, 1.3, 1.2, 1.45, large * 1.12, 1.7, large),
          scaleY: ease(0, 1, 0.25, 0.8, 0.5, 0.9, 1.3, 1.3, 1.45, large * 0.86, 1.7, large),
        },
        weapon: { angle: [...ease(0, 0, 1.4, 0), ...sharp(2, -720, 2, 0)] },
        nearArm: { angle: ease(0, 0, 1.4, 0, 1.6, 120, 2.05, 120, 2.4, 0) },
        farArm: { angle: ease(0, 0, 1.4, 0, 1.6, 60, 2.05, 60, 2.4, 0) },
        ...burst(1.32, 1.5).bones,
      },
      slots: { ...burst(1.32, 1.5).slots, cloud: { alpha: ease(0, 1, 0.3, 1, 0.6, 0) } },
    }),
  ),
  skill,

  // Onto the cloud, a look back, and away with it.
  fly: layered(ready(2, 1), {
    bones: {
      whole: {
        scaleX: ease(0, large, 0.5, 1, 1.1, 1.05, 2, 0.4),
        scaleY: ease(0, large, 0.5, 1, 1.1, 0.92, 2, 0.4),
        x: ease(0, 0, 0.5, 0, 1.1, -110, 2, 900),
        y: ease(0, 0, 0.25, 70, 0.5, 0, 0.62, -14, 0.75, 0, 1.1, -40, 2, 460),
        angle: ease(0, 0, 1.1, 8, 1.4, -16, 2, -24),
      },
      cloud: { x: ease(0, -700, 0.45, 0), scaleX: ease(0, 1.3, 0.5, 0.9, 0.7, 1, 1.2, 1, 1.6, 1.3) },
      farArm: { angle: ease(0, 0, 0.6, 100, 0.75, 80, 0.9, 110, 1.05, 80, 1.3, 0) },
      cape: { angle: ease(0, 0, 1.1, 0, 1.5, -18), scaleX: ease(1.1, 1, 1.6, 1.3) },
    },
    slots: {
      cloud: { alpha: ease(0, 0, 0.15, 1, 1.8, 1, 2, 0) },
      ...fading(
        slots.filter((name) => !/cloud|sweep|ring|flash/.test(name)),
        ease(0, 1, 1.8, 1, 2, 0),
      ),
    },
  }),
});
