/*
 * Defines his animations by laying tracks for the body, staff and slots over a base pose from
 * ready. grips turns lists of hand places and staff angles into bone tracks for the two attacks.
 * Each blow's time is repeated in the grips, the body tracks and the 'strike' events, with the
 * sweep's light set around it, so they must be moved together. The sweep changes its angle near
 * 1.01, while its alpha is 0, so the jump can't be seen. skill and last hide the cloud, which is
 * why skill1 fades it out first and fly brings it back.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { leadInto } from '../leadInto';
import { ease, sharp } from '../motion';
import { burst, fading, layered } from '../strikes';
import { ready, struck } from './fighter';
import { grips } from './grips';
import { monkeyParts } from './monkeyParts';

/**
 * The size he has grown to, as a scale of the bone whole. skill1 grows from 1 to this value by
 * 1.7, skill and last start and end with it, and fly starts with it before shrinking to 1 at 0.5.
 * Sharing it keeps his size from jumping where one follows another. Squash and stretch are factors
 * of it: at 1.66 in skill, scaleX is 1.28 * 1.16, about 1.48, and scaleY is 1.28 * 0.82, about
 * 1.05, so he is wide and low just after the blow lands.
 */
const large = 1.28;

/** He floats on his cloud and can't keep still: the staff spins in his hand. */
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

/** How he holds the staff in these strokes: with one hand for the stroke through the water, and with both for the one from above. */
const strokes = grips(monkeyParts, [
  { time: 0, hand: [16, 8], weapon: 56, other: 46 },
  { time: 0.32, hand: [-64, -84], weapon: 146, other: [118, -84] },
  { time: 0.42, hand: [-60, -90], weapon: 152, other: [120, -80] },
  { time: 0.48, hand: [10, -70], weapon: 76, other: [70, -60] },
  { time: 0.54, hand: [80, -20], weapon: -6, other: [-10, 20] },
  { time: 0.72, hand: [76, 34], weapon: -44, other: [-20, 20] },
  { time: 1.16, hand: [-104, 20], weapon: 150, other: [84, 30] },
  { time: 1.42, hand: [-130, -100], weapon: 122, other: [130, -120] },
  { time: 1.54, hand: [-128, -112], weapon: 134, other: [130, -110] },
  { time: 1.6, hand: [40, -100], weapon: 52, other: -46 },
  { time: 1.64, hand: [86, 0], weapon: -36, other: -46 },
  { time: 1.7, hand: [86, -8], weapon: -26, other: -46 },
  { time: 1.78, hand: [86, 4], weapon: -38, other: -46 },
  { time: 2.04, hand: [82, 10], weapon: -38, other: -46 },
  { time: 2.4, hand: [16, 8], weapon: 56, other: 46 },
]);

/** First a stroke through everything from left to right, then a jump and a stroke from above. The staff grows with each. */
const skill: AnimationSource = layered(
  ready(2.4, 2, 0.4),
  { bones: strokes },
  {
    bones: {
      whole: {
        x: ease(0, 0, 0.32, -64, 0.42, -60, 0.54, 56, 0.8, 34, 1.16, -30, 1.46, 26, 1.64, 70, 2, 56, 2.4, 0),
        y: ease(0, 0, 0.32, -12, 0.54, 6, 0.8, 0, 1.16, -26, 1.46, 170, 1.52, 166, 1.64, -24, 1.78, 4, 2.4, 0),
        angle: ease(0, 0, 0.32, 15, 0.42, 14, 0.54, -17, 0.8, -8, 1.16, 8, 1.46, 24, 1.54, 20, 1.64, -24, 2, -15, 2.4, 0),
        scaleX: ease(
          0,
          large,
          0.32,
          large * 0.95,
          0.54,
          large * 1.08,
          0.74,
          large,
          1.16,
          large * 1.1,
          1.4,
          large * 0.94,
          1.66,
          large * 1.16,
          1.9,
          large,
        ),
        scaleY: ease(
          0,
          large,
          0.32,
          large * 1.04,
          0.54,
          large * 0.94,
          0.74,
          large,
          1.16,
          large * 0.84,
          1.4,
          large * 1.1,
          1.66,
          large * 0.82,
          1.9,
          large,
        ),
      },
      nearLeg: { angle: ease(0, 0, 0.32, 14, 0.54, -22, 0.9, 0, 1.46, 44, 1.64, -20, 2.2, 0) },
      farLeg: { angle: ease(0, 0, 0.32, -10, 0.54, 26, 0.9, 0, 1.46, 62, 1.64, 26, 2.2, 0) },
      head: { angle: ease(0, 0, 0.32, -10, 0.54, 12, 0.9, 0, 1.46, -18, 1.64, 16, 2, 8, 2.4, 0) },
      plumes: { angle: ease(0, 0, 0.32, -12, 0.58, 26, 0.9, -6, 1.16, 0, 1.46, -30, 1.7, 34, 2, -8, 2.4, 0) },
      cape: { angle: ease(0, 0, 0.32, 12, 0.58, -30, 0.9, 4, 1.46, 34, 1.7, -36, 2, 6, 2.4, 0) },
      sweep: {
        x: sharp(0.44, -60, 0.7, 110, 1.56, -20, 1.8, 40),
        y: sharp(1.5, 0, 1.56, 30),
        scaleX: sharp(0.44, 0.8, 0.7, 1.8, 1.56, 1.3, 1.8, 1.7),
        scaleY: sharp(0.44, 0.9, 0.7, 1.4, 1.56, 1.4, 1.8, 1.8),
        angle: sharp(0, -6, 1, -6, 1.01, -64),
      },
      weapon: { scaleX: ease(0, 1, 0.34, 1.05, 0.54, 1.5, 0.8, 1.2, 1.2, 1.1, 1.6, 1.7, 2, 1.6, 2.4, 1) },
    },
    slots: {
      cloud: { alpha: [[0, 0]] },
      sweep: { alpha: sharp(0, 0, 0.44, 0, 0.5, 1, 0.6, 0.9, 0.78, 0, 1.54, 0, 1.6, 1, 1.68, 0.8, 1.84, 0) },
    },
    events: [
      [0.54, 'strike'],
      [1.64, 'strike'],
    ],
  },
);

/**
 * The staff's angles count on past 360 so that it keeps turning the same way. After 270 comes 390,
 * a further 120; written as 30, it would ask for a turn back by 240. It winds up to 868, then
 * swings back to 692 at 1.75, which looks like -28 and is the second blow. The keys at 0.5 and
 * 1.75 must match the 'strike' events in last. The first key equals that of strokes, so both
 * attacks begin with the same grip. other is either a point for the free hand or a single number,
 * as in the keys from 1.7 to 2.3.
 */
const lastStrokes = grips(monkeyParts, [
  { time: 0, hand: [16, 8], weapon: 56, other: 46 },
  { time: 0.34, hand: [-90, 60], weapon: 196, other: [110, -40] },
  { time: 0.42, hand: [-20, 80], weapon: 270, other: [90, 20] },
  { time: 0.5, hand: [84, -40], weapon: 390, other: [-10, 20] },
  { time: 0.66, hand: [60, -110], weapon: 450, other: [-20, 30] },
  { time: 0.9, hand: [70, -80], weapon: 620, other: [-20, 30] },
  { time: 1.1, hand: [20, -90], weapon: 780, other: [30, 20] },
  { time: 1.34, hand: [-124, -104], weapon: 858, other: [130, -120] },
  { time: 1.62, hand: [-130, -100], weapon: 868, other: [132, -110] },
  { time: 1.7, hand: [30, -104], weapon: 776, other: -46 },
  { time: 1.75, hand: [88, 0], weapon: 692, other: -46 },
  { time: 1.82, hand: [86, -10], weapon: 700, other: -46 },
  { time: 1.9, hand: [86, 4], weapon: 690, other: -46 },
  { time: 2.3, hand: [84, 10], weapon: 690, other: -46 },
  { time: 2.56, hand: [-60, 20], weapon: 806, other: [96, -150] },
  { time: 3, hand: [-60, 16], weapon: 804, other: [100, -150] },
]);

/** A stroke from below, which carries him up. There the staff grows as long as the sea is deep, and comes down. */
const last: AnimationSource = layered(
  ready(3, 2, 0.4),
  { bones: lastStrokes },
  {
    bones: {
      whole: {
        x: ease(0, 0, 0.34, -50, 0.5, 50, 0.8, 30, 1.3, -60, 1.62, -70, 1.75, 60, 2.3, 50, 2.56, 0),
        y: [
          ...ease(0, 0, 0.34, -34, 0.5, 20, 1.2, 300, 1.6, 316),
          ...sharp(1.75, -30, 1.84, 6),
          ...ease(1.9, 0, 2.3, 0, 2.44, 26, 2.56, 0),
        ],
        angle: ease(0, 0, 0.34, 12, 0.5, -12, 0.8, 6, 1.3, 24, 1.62, 30, 1.75, -26, 2.3, -18, 2.56, 0),
        scaleX: ease(
          0,
          large,
          0.34,
          large * 1.12,
          0.5,
          large * 0.9,
          1.3,
          large,
          1.68,
          large * 0.92,
          1.78,
          large * 1.26,
          2,
          large,
          3,
          large,
        ),
        scaleY: ease(
          0,
          large,
          0.34,
          large * 0.82,
          0.5,
          large * 1.14,
          1.3,
          large,
          1.68,
          large * 1.14,
          1.78,
          large * 0.72,
          2,
          large,
          3,
          large,
        ),
      },
      nearLeg: { angle: ease(0, 0, 0.5, 0, 0.9, 50, 1.62, 44, 1.75, -20, 2.3, -16, 2.56, 0) },
      farLeg: { angle: ease(0, 0, 0.5, 0, 0.9, 66, 1.62, 70, 1.75, 26, 2.3, 20, 2.56, 0) },
      head: { angle: ease(0, 0, 0.34, -8, 0.5, 10, 1.3, -20, 1.62, -22, 1.75, 18, 2.3, 10, 2.56, 6, 3, 6) },
      plumes: { angle: ease(0, 0, 0.5, 30, 0.9, 20, 1.4, -26, 1.62, -34, 1.86, 42, 2.1, -10, 2.4, 0) },
      cape: { angle: ease(0, 0, 0.5, 24, 0.9, 30, 1.4, 30, 1.62, 42, 1.86, -44, 2.1, 10, 2.4, 0), scaleX: ease(0, 1, 1.4, 1.2, 2, 1) },
      weapon: {
        scaleX: ease(0, 1, 0.5, 1.5, 0.9, 1.2, 1.2, 1.2, 1.56, 3, 2.3, 2.9, 2.5, 1, 3, 1),
        scaleY: ease(0, 1, 1.2, 1, 1.56, 2.6, 2.3, 2.5, 2.5, 1, 3, 1),
      },
      sweep: {
        x: sharp(0.42, -20, 0.66, 50, 1.68, -10, 1.9, 90),
        y: sharp(0.42, -30, 0.66, 80, 1.68, 90),
        scaleX: sharp(0.42, 0.9, 0.66, 1.7, 1.68, 2.2, 1.9, 3.1),
        scaleY: sharp(0.42, 1.2, 0.66, 1.7, 1.68, 2, 1.9, 3),
        angle: sharp(0, 66, 1, 66, 1.01, -62),
      },
    },
    slots: {
      cloud: { alpha: [[0, 0]] },
      sweep: { alpha: sharp(0, 0, 0.42, 0, 0.47, 1, 0.56, 0.9, 0.72, 0, 1.66, 0, 1.71, 1, 1.8, 0.8, 1.96, 0) },
    },
    events: [
      [0.5, 'strike'],
      [1.75, 'strike'],
    ],
  },
);

/** The monkey king's animations. `slots` are all slots that he shows. */
export const monkeyMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  idle,
  hurt: layered(ready(0.6, 1, 0.4), { bones: struck(0.6), slots: { eyes: { picture: [[0, 'eyesCaught']] } } }),

  // When he is caught, he only laughs, turns a somersault, and grows.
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
  last,

  // He jumps onto the cloud, looks back, and flies away.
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
