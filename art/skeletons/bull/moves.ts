/*
 * Describes the bull's animations as tracks for named bones and slots, with times in seconds.
 * Steady movements are made of waves, single actions of timed keys, and `together` combines a base
 * such as `stands` with further tracks. The end of `leap` and the start of `lands` must agree, or
 * the bull would jerk between them: both have the trunk at 10, the neck at 8, the tail at -40 and
 * the near foreleg at 48, from which `legs` derives 43.4 for the far one. The somersault's last
 * trunk key, 370, is that same 10 after a full turn.
 */
import type { AnimationSource, BoneTracks, Key } from '#engine/animation/SkeletonSource';
import { ease, sharp, together, wave } from '../motion';
import { swaps } from '../shown';

/**
 * Tracks by bone name. The names of the legs are put together from parts, as in `hind`, `hindFar`,
 * `hindShin` and `hindFarShin`, so renaming a bone means changing both `gallop` and `legs`.
 */
type Moves = Record<string, BoneTracks>;

/** When each leg hits the ground in a gallop, as a part of the beat. */
const strikes = { fore: 0, foreFar: 0.14, hind: 0.5, hindFar: 0.62 };

/**
 * `beats` is the number of strides within `duration`: 1.4 seconds with 2 beats make strides of 0.7
 * seconds. It should be a whole number, so that the last stride ends where the first began.
 * `strength` scales the swing of the body and legs, but not that of the forelock, ear, ring, bell
 * and tail.
 */
function gallop(duration: number, beats: number, strength = 1): AnimationSource {
  // The lag grows from the whole body (0.1) over the trunk (0.3) and neck (0.55) to the loose
  // parts (0.7 to 0.8), so the movement seems to run through the bull and the hanging parts trail
  // behind. `middle` is the value around which a track swings: the tail goes from -48 to -12 and
  // stays raised behind him.
  const bones: Moves = {
    whole: { y: wave(duration, 17 * strength, { beats, lag: 0.1, middle: 8 * strength }) },
    trunk: { angle: wave(duration, 6 * strength, { beats, lag: 0.3 }) },
    neck: { angle: wave(duration, 7 * strength, { beats, lag: 0.55, middle: -4 }) },
    forelock: { angle: wave(duration, 4, { beats, lag: 0.7 }) },
    earFar: { angle: wave(duration, 14, { beats, lag: 0.7 }) },
    ring: { angle: wave(duration, 24, { beats, lag: 0.75, middle: -10 }) },
    bell: { angle: wave(duration, 26, { beats, lag: 0.7, middle: -8 }) },
    tail: { angle: wave(duration, 18, { beats, lag: 0.8, middle: -30 }) },
  };
  // Each entry drives two bones, the upper leg and its shin. The fore and hind pairs are about
  // half a stride apart, and the small difference within a pair keeps the near and far legs from
  // moving as one.
  for (const [leg, lag] of Object.entries(strikes)) {
    // At the usual strength the leg swings between -40 and 44 degrees.
    bones[leg] = { angle: wave(duration, 42 * strength, { beats, lag, middle: 2 }) };
    // Size and middle are equal but for the sign, so the shin swings between -68 and 0 degrees and
    // the knee never bends the wrong way. Both must be scaled alike to keep this so. The extra
    // 0.22 lets the shin follow its upper leg, by about 0.15 seconds in a stride of 0.7.
    bones[`${leg}Shin`] = { angle: wave(duration, 34 * strength, { beats, lag: lag + 0.22, middle: -34 * strength }) };
  }
  return { duration, bones };
}

/** The bull stands and snorts. */
function stands(duration: number, beats: number): AnimationSource {
  // Leaves out the legs and the whole body, which the animations built on it add themselves. The
  // trunk breathes between 0.98 and 1.02 of its height; those animations give `scaleY` a single
  // key of 1 where the trunk has stronger movements of its own. The ring and bell lag behind the
  // neck that carries them along.
  return {
    duration,
    bones: {
      trunk: { scaleY: wave(duration, 0.02, { beats, middle: 1 }) },
      neck: { angle: wave(duration, 3, { beats }) },
      tail: { angle: wave(duration, 20, { beats, middle: -6 }) },
      ring: { angle: wave(duration, 10, { beats, lag: 0.2 }) },
      bell: { angle: wave(duration, 8, { beats, lag: 0.3 }) },
    },
  };
}

/** The same movement for both legs of one end. The lower legs fold behind the upper ones. */
const legs = (end: 'fore' | 'hind', upper: Key[], shin: Key[]): Moves => ({
  [end]: { angle: upper },
  [`${end}Far`]: { angle: upper.map(([time, value]) => [time, value * 0.8 + 5, 'smooth']) },
  [`${end}Shin`]: { angle: shin },
  [`${end}FarShin`]: { angle: shin },
});

/** The bull crouches, jumps up and stays stretched out in the air. */
const leap = (duration: number): AnimationSource => ({
  duration,
  bones: {
    whole: {
      y: ease(0, 0, 0.12, -34, 0.26, 10, duration, 0),
      scaleX: ease(0, 1, 0.12, 1.12, 0.26, 0.94, duration, 1),
      scaleY: ease(0, 1, 0.12, 0.8, 0.26, 1.1, duration, 1),
    },
    trunk: { angle: ease(0, 0, 0.12, -8, 0.28, 20, duration, 10) },
    neck: { angle: ease(0, 0, 0.12, -12, 0.3, 16, duration, 8) },
    tail: { angle: ease(0, 0, 0.14, 20, 0.34, -60, duration, -40) },
    bell: { angle: ease(0, 0, 0.3, -50, duration, -20) },
    ...legs('fore', ease(0, 0, 0.12, 20, 0.3, 62, duration, 48), ease(0, 0, 0.12, -40, 0.3, -96, duration, -70)),
    ...legs('hind', ease(0, 0, 0.12, 24, 0.28, -52, duration, -34), ease(0, 0, 0.12, -44, 0.28, -6, duration, -26)),
  },
});

/** The bull lands heavily and shakes himself. `deep` is how hard he lands. */
const lands = (duration: number, deep: number): AnimationSource =>
  together(stands(duration, 1), {
    bones: {
      whole: {
        y: ease(0, 0, 0.08, -30 * deep, 0.3, 12 * deep, 0.5, 0),
        scaleX: ease(0, 1, 0.08, 1 + 0.14 * deep, 0.3, 0.96, 0.5, 1),
        scaleY: ease(0, 1, 0.08, 1 - 0.2 * deep, 0.3, 1.05, 0.5, 1),
      },
      trunk: { angle: ease(0, 10, 0.1, -7 * deep, 0.36, 2, 0.5, 0), scaleY: [[0, 1]] },
      neck: { angle: ease(0, 8, 0.1, -20 * deep, 0.3, 14, 0.44, -8, 0.58, 6, duration, 0) },
      tail: { angle: ease(0, -40, 0.16, 30, 0.4, -14, duration, -6) },
      bell: { angle: ease(0, -20, 0.14, 40, 0.3, -30, 0.46, 18, duration, 0) },
      ring: { angle: ease(0, 0, 0.14, 40, 0.34, -26, duration, 0) },
      steam: { x: ease(0.14, 0, 0.6, 46), scaleX: ease(0.14, 0.3, 0.6, 1.2), scaleY: ease(0.14, 0.3, 0.6, 1.1) },
      ...legs('fore', ease(0, 48, 0.08, 16, 0.34, 0), ease(0, -70, 0.08, -34, 0.34, 0)),
      ...legs('hind', ease(0, -34, 0.08, 18, 0.34, 0), ease(0, -26, 0.08, -38, 0.34, 0)),
    },
    slots: { steam: { alpha: sharp(0, 0, 0.14, 0, 0.2, 1, 0.42, 1, 0.6, 0) }, ...swaps('eye', 'eye', 'eyeShut', 0.04, 0.26) },
  });

/** The bull's animations, by the names that the game uses. */
export const bullMoves: Record<string, AnimationSource> = {
  pao: gallop(1.4, 2),
  tiaoyue1: leap(0.5),
  tiaoyue3: lands(0.8, 1),
  // The wild jump, a somersault.
  tiao2: together(leap(1), { bones: { trunk: { angle: ease(0, 0, 0.14, -14, 0.9, 366, 1, 370) } } }),
  tiao3: lands(1.1, 1.6),
  // The bull crouches, scrapes the ground and glares.
  dunxia: together(stands(1.6, 1), {
    bones: {
      whole: { y: wave(1.6, 3, { beats: 2, middle: -30 }) },
      trunk: { angle: wave(1.6, 1.5, { middle: -9 }), scaleY: [[0, 1]] },
      neck: { angle: wave(1.6, 4, { beats: 2, middle: -14 }) },
      steam: { x: ease(0.9, 0, 1.35, 46), scaleX: ease(0.9, 0.3, 1.35, 1.2), scaleY: ease(0.9, 0.3, 1.35, 1.1) },
      ...legs('fore', [[0, 42]], [[0, -84]]),
      ...legs('hind', [[0, 26]], [[0, -50]]),
      fore: { angle: ease(0, 42, 0.2, 60, 0.42, 4, 0.6, 42, 0.8, 60, 1.02, 4, 1.2, 42) },
      foreShin: { angle: ease(0, -84, 0.2, -60, 0.42, -50, 0.6, -84, 0.8, -60, 1.02, -50, 1.2, -84) },
    },
    slots: { steam: { alpha: sharp(0, 0, 0.9, 0, 0.96, 1, 1.2, 1, 1.35, 0) } },
  }),
  // The bull bucks against the rope, alternately with his front and his hind legs.
  zhengzha: together(stands(1.8, 1), {
    bones: {
      whole: {
        x: ease(0, 0, 0.2, -26, 0.5, 20, 0.8, -24, 1.1, 18, 1.4, -10, 1.8, 0),
        y: ease(0, 0, 0.1, -14, 0.3, 40, 0.5, 0, 0.6, -14, 0.8, 44, 1, 0, 1.1, -14, 1.3, 34, 1.5, 0),
      },
      trunk: { angle: ease(0, 0, 0.1, -6, 0.3, 24, 0.55, -6, 0.8, -26, 1.05, 6, 1.3, 22, 1.55, -4, 1.8, 0), scaleY: [[0, 1]] },
      neck: { angle: ease(0, 0, 0.15, -20, 0.32, 22, 0.48, -22, 0.64, 22, 0.8, -20, 0.96, 20, 1.12, -20, 1.3, 18, 1.5, -8, 1.8, 0) },
      tail: { angle: ease(0, 0, 0.3, -50, 0.6, 30, 0.9, -60, 1.2, 30, 1.5, -20, 1.8, -6) },
      bell: { angle: ease(0, 0, 0.2, 50, 0.45, -50, 0.7, 50, 0.95, -50, 1.2, 40, 1.5, -16, 1.8, 0) },
      ...legs(
        'fore',
        ease(0, 0, 0.3, 58, 0.55, 0, 0.8, -18, 1.05, 0, 1.3, 54, 1.55, 0),
        ease(0, 0, 0.3, -80, 0.55, 0, 1.05, 0, 1.3, -76, 1.55, 0),
      ),
      ...legs('hind', ease(0, 0, 0.3, 14, 0.55, 20, 0.8, -84, 1.05, 0), ease(0, 0, 0.3, -20, 0.55, -60, 0.8, 4, 1.05, 0)),
    },
    slots: swaps('eye', 'eye', 'eyeShut', 0.3, 1.3),
  }),
};
