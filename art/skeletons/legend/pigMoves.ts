/*
 * Describes the pig's animations as tracks of times and values for named bones and slots. Most
 * start from `ready`, which is layered with tracks for the body; in the two big strikes `grips`
 * adds the arms and the rake. The times in these layers are written separately but belong
 * together: in `skill3` the strike events at 0.74 and 1.9 match keys of the grips and of `whole`.
 * So a blow can only be moved by changing all its layers. `pigMoves` collects the results by name,
 * and `march` is exported by itself.
 */
import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';
import { burst, fading, layered } from '../strikes';
import { ready, struck } from './fighter';
import { grips } from './grips';
import { pigParts } from './pigParts';

/**
 * The size of `whole` in the strikes and the jump. `stretch` multiplies by it, so its callers
 * write sizes relative to 1: `stretch(1, 0.26, 1.1)` becomes keys 0, 1.28 and 0.26, 1.408. After
 * the first size, times and sizes must alternate strictly, or times would be multiplied instead.
 * In `last`, `slice(1)` drops the key at time 0 because the mirrored keys already have one. Those
 * are seven in number, so the last, at 0.72, is positive again, and he isn't mirrored on the way
 * to 0.9.
 */
const large = 1.28;
/** Keys for times and sizes. 1 is his own size. */
const stretch = (first: number, ...keys: number[]) => ease(0, first * large, ...keys.map((key, i) => (i % 2 ? key * large : key)));

/** He floats on his cloud. His ears follow every movement. */
const float = layered(ready(3.6, 2), {
  bones: {
    chest: {
      scaleX: wave(3.6, 0.022, { beats: 4, middle: 1 }),
      scaleY: wave(3.6, 0.026, { beats: 4, lag: 0.5, middle: 1 }),
      angle: wave(3.6, 2, { beats: 2, lag: 0.15 }),
    },
    plumes: { angle: wave(3.6, 3, { beats: 2, lag: 0.4 }), scaleY: wave(3.6, 0.13, { beats: 2, lag: 0.3, middle: 1 }) },
    farArm: { angle: ease(0, 0, 1.4, 0, 1.6, 46, 1.8, 26, 2, 46, 2.2, 26, 2.5, 0) },
  },
  slots: {
    eyes: {
      picture: [
        [0, 'eyes'],
        [1.5, 'eyesShut'],
        [2.3, 'eyes'],
      ],
    },
  },
});

/** He holds the rake beside him in one hand. */
const rest = { hand: [-172, -26], weapon: 102, other: [120, -60], raised: true } as const;
/**
 * The joints from which `grips` makes arm and weapon tracks for `skill3` and `last`. Both outfits
 * have the same arm joints in `pigParts`. Both lists begin and end with `rest`, so he leaves and
 * returns to one pose; a change of only one end would make him jump there. Each of these moves
 * also shifts the bone `hit` between its two strikes, at 1.5 and at 1.2, within 0.01, so that the
 * second blow lands at another place.
 */
const monk = pigParts('monk');

/** He strikes the ground with both hands. Then he raises the rake and strikes with all his weight. */
const skill3: AnimationSource = layered(
  ready(2.6, 2, 0.4),
  {
    bones: grips(monk, [
      { time: 0, ...rest },
      { time: 0.26, hand: [-150, 40], weapon: 150, other: [130, 0], raised: true },
      { time: 0.52, hand: [-160, -110], weapon: 128, other: [150, -110], raised: true },
      { time: 0.62, hand: [-150, -120], weapon: 140, other: [150, -100], raised: true },
      { time: 0.69, hand: [10, -60], weapon: 60, other: 60 },
      { time: 0.74, hand: [40, 20], weapon: -34, other: 60 },
      { time: 0.82, hand: [38, 10], weapon: -24, other: 60 },
      { time: 0.9, hand: [40, 22], weapon: -36, other: 60 },
      { time: 1.14, hand: [30, 26], weapon: -34, other: 60 },
      { time: 1.4, hand: [-140, 30], weapon: 70, other: [120, 30], raised: true },
      { time: 1.64, hand: [-150, -100], weapon: 96, other: [150, -110], raised: true },
      { time: 1.9, hand: [-172, -40], weapon: 110, other: [170, -30], raised: true },
      { time: 2.6, ...rest },
    ]),
  },
  {
    bones: {
      whole: {
        x: ease(0, 0, 0.26, -40, 0.74, 44, 1.14, 36, 1.4, 0, 2.6, 0),
        y: ease(
          0,
          0,
          0.26,
          -20,
          0.54,
          150,
          0.62,
          146,
          0.74,
          -24,
          0.9,
          0,
          1.2,
          0,
          1.4,
          -26,
          1.66,
          200,
          1.74,
          196,
          1.9,
          -34,
          2.06,
          16,
          2.2,
          0,
        ),
        angle: ease(0, 0, 0.26, 8, 0.54, 18, 0.62, 16, 0.74, -20, 1.14, -14, 1.4, 0, 1.66, 8, 1.9, 0, 2.6, 0),
        scaleX: stretch(
          1,
          0.26,
          1.1,
          0.54,
          0.94,
          0.74,
          1.16,
          0.95,
          1,
          1.2,
          1,
          1.4,
          1.14,
          1.66,
          0.9,
          1.84,
          0.92,
          1.92,
          1.34,
          2.06,
          0.94,
          2.2,
          1,
        ),
        scaleY: stretch(
          1,
          0.26,
          0.86,
          0.54,
          1.1,
          0.74,
          0.78,
          0.95,
          1,
          1.2,
          1,
          1.4,
          0.8,
          1.66,
          1.14,
          1.84,
          1.12,
          1.92,
          0.64,
          2.06,
          1.08,
          2.2,
          1,
        ),
      },
      head: { angle: ease(0, 0, 0.54, -14, 0.74, 14, 1.14, 8, 1.4, 0, 1.66, -10, 1.92, 8, 2.2, 0) },
      plumes: { scaleY: ease(0, 1, 0.54, 0.6, 0.76, 1.5, 1, 0.9, 1.3, 1, 1.66, 0.6, 1.94, 1.7, 2.1, 0.8, 2.3, 1) },
      chest: { scaleX: ease(0, 1, 1.84, 1, 1.96, 1.16, 2.1, 0.96, 2.24, 1), scaleY: ease(0, 1, 1.84, 1, 1.96, 0.9, 2.1, 1.06, 2.24, 1) },
      nearLeg: { angle: ease(0, 0, 0.54, -34, 0.74, 0, 1.4, 0, 1.66, -60, 1.86, -70, 1.96, -20, 2.3, 0) },
      farLeg: { angle: ease(0, 0, 0.54, 40, 0.74, 0, 1.4, 0, 1.66, 60, 1.86, 70, 1.96, 20, 2.3, 0) },
      hit: { x: sharp(0, 0, 1.5, 0, 1.51, -260), y: sharp(0, 0, 1.5, 0, 1.51, -40) },
    },
    slots: fading(['cloud'], [[0, 0]]),
    events: [
      [0.74, 'strike'],
      [1.9, 'strike'],
    ],
  },
);

/** He spins with the rake, jumps out of sight, and lands heavily. */
const last: AnimationSource = layered(
  ready(3, 2, 0.4),
  {
    bones: grips(monk, [
      { time: 0, ...rest },
      { time: 0.2, hand: [-190, 10], weapon: 186, other: [150, 10], raised: true },
      { time: 0.66, hand: [-190, 0], weapon: 180, other: [150, 0], raised: true },
      { time: 0.9, hand: [-150, 40], weapon: 120, other: [130, 30], raised: true },
      { time: 1.1, hand: [-160, -110], weapon: 100, other: [150, -120], raised: true },
      { time: 1.75, hand: [-180, -90], weapon: 120, other: [180, -90], raised: true },
      { time: 2.2, hand: [-172, -20], weapon: 104, other: [60, 30], raised: true },
      { time: 2.4, hand: [-172, -26], weapon: 102, other: [40, 50], raised: true },
      { time: 2.6, hand: [-172, -26], weapon: 102, other: [80, 40], raised: true },
      { time: 2.8, hand: [-172, -26], weapon: 102, other: [40, 50], raised: true },
      { time: 3, ...rest },
    ]),
  },
  {
    bones: {
      whole: {
        x: ease(0, 0, 0.5, 60, 0.9, 0),
        y: [...ease(0, 0, 0.9, -34, 1.2, 620, 1.5, 700), ...sharp(1.6, 640, 1.75, -46, 1.86, 30, 1.98, 0)],
        // He is mirrored again and again, so that he seems to spin.
        scaleX: [
          ...[0, 0.12, 0.24, 0.36, 0.48, 0.6, 0.72].map((time, i): [number, number, 'smooth'] => [time, i % 2 ? -large : large, 'smooth']),
          ...stretch(1, 0.9, 1.2, 1.06, 0.86, 1.5, 1.3, 1.7, 1.4, 1.78, 1.8, 1.92, 1.26, 2.06, 1.3, 2.5, 1).slice(1),
        ],
        scaleY: stretch(1, 0.72, 1, 0.9, 0.72, 1.06, 1.2, 1.5, 1.4, 1.7, 1.7, 1.78, 0.96, 1.92, 1.44, 2.06, 1.26, 2.5, 1),
      },
      plumes: { scaleY: ease(0, 1, 0.2, 0.7, 0.7, 0.7, 1.1, 1.4, 1.6, 0.5, 1.8, 1.8, 2, 0.8, 2.2, 1) },
      chest: { scaleX: ease(0, 1, 1.7, 1, 1.84, 1.24, 2, 0.94, 2.16, 1.05, 2.3, 1) },
      nearLeg: { angle: ease(0, 0, 0.9, 0, 1.1, -40, 1.7, -80, 1.82, -30, 2.2, 0) },
      farLeg: { angle: ease(0, 0, 0.9, 0, 1.1, 40, 1.7, 80, 1.82, 30, 2.2, 0) },
      hit: { x: sharp(0, 0, 1.2, 0, 1.21, -260), y: sharp(0, 0, 1.2, 0, 1.21, -40) },
    },
    slots: fading(['cloud'], [[0, 0]]),
    events: [
      [0.5, 'strike'],
      [1.75, 'strike'],
    ],
  },
);

/** The marshal walks, with two steps in each beat. His belly and his ears follow. */
export const march = (duration: number, beats: number): AnimationSource =>
  layered(ready(duration, beats), {
    bones: {
      whole: { y: wave(duration, 7, { beats: beats * 2, lag: 0.1, middle: 4 }), angle: wave(duration, 3, { beats }) },
      nearLeg: { angle: wave(duration, 30, { beats, middle: 4 }), y: wave(duration, 9, { beats, lag: 0.25, middle: 5 }) },
      farLeg: { angle: wave(duration, 30, { beats, lag: 0.5, middle: -8 }), y: wave(duration, 9, { beats, lag: 0.75, middle: 5 }) },
      farArm: { angle: wave(duration, 24, { beats }) },
      nearArm: { angle: wave(duration, 6, { beats, lag: 0.5 }) },
      plumes: { scaleY: wave(duration, 0.14, { beats: beats * 2, lag: 0.3, middle: 1 }), angle: wave(duration, 3, { beats, lag: 0.3 }) },
      crown: { angle: wave(duration, 2, { beats, lag: 0.4 }) },
    },
  });

/** The pig's animations. `slots` are all slots that he shows. */
export const pigMoves = (slots: readonly string[]): Record<string, AnimationSource> => ({
  float,
  hurt: layered(ready(0.6, 1, 0.4), { bones: struck(0.6), slots: { eyes: { picture: [[0, 'eyesCaught']] } } }),
  skill3,
  last,

  // He wipes his forehead, takes a run, and jumps out of the picture like a ball.
  jump2: layered(ready(2, 1), {
    bones: {
      whole: {
        scaleX: ease(0, large, 0.9, large * 1.16, 1.1, large * 0.86, 1.9, 0.5),
        scaleY: ease(0, large, 0.9, large * 0.72, 1.1, large * 1.2, 1.9, 0.5),
        x: ease(0, 0, 0.9, -50, 1.9, 860),
        y: [...ease(0, 0, 0.9, -36, 1.45, 300), ...sharp(1.95, 60)],
        angle: ease(0, 0, 0.9, 8, 1.1, 0, 1.95, -420),
      },
      farArm: { angle: ease(0, 0, 0.2, 70, 0.35, 50, 0.5, 74, 0.65, 50, 0.9, -40, 1.1, 60) },
      nearLeg: { angle: ease(0.9, 0, 1.15, -40) },
      farLeg: { angle: ease(0.9, 0, 1.15, 40) },
      ...burst(0.98, 1).bones,
    },
    slots: {
      ...fading(
        slots.filter((name) => !/cloud|ring|flash/.test(name)),
        sharp(0, 1, 1.8, 1, 2, 0),
      ),
      ...fading(['cloud'], [[0, 0]]),
      ...burst(0.98, 1).slots,
      eyes: {
        picture: [
          [0, 'eyesShut'],
          [0.8, 'eyes'],
        ],
        alpha: sharp(0, 1, 1.8, 1, 2, 0),
      },
    },
  }),
});
