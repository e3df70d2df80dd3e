/*
 * Turns a duration and a number of beats into bone tracks for the tiger's gaits, its crouch, its
 * open mouth and its flames. The tracks of one gait share the same duration and beats, and differ
 * in lag, so the head and the ruff trail behind the body. The gaits and the crouch both add the
 * swaying tail. The mouth's tracks come without a duration, so they have to be combined with a
 * source that has one. The flame tracks set scale and angle but no alpha, so showing the flames is
 * left to the caller's slots.
 */
import type { AnimationSource, BoneTracks } from '#engine/animation/SkeletonSource';
import { ease, together, wave } from '../motion';
import { tailJoints } from './body';
import { legs } from './wear';

/**
 * Keyed by the limb names in `tigerParts`. Since any string is accepted, the compiler does not
 * notice a misspelt bone.
 */
type Bones = Record<string, BoneTracks>;

/**
 * `order` is read in the order of `legs`: hindNear, foreNear, hindFar, foreFar.
 */
interface Gait {
  beats: number;
  /** How far the legs swing and how high the feet are lifted, in degrees. */
  stride: number;
  /**
   * The foot swings around `-lift * 0.55`, so a lift of 17 gives a middle of -9.35 and the foot
   * folds more one way than the other.
   */
  lift: number;
  /** When each leg begins its step, in beats. */
  order: readonly number[];
  /** How far the body rises, and how far it rocks. */
  bob?: number;
  /**
   * The head rocks by twice this value: 2.4 with the default of 1.2, and 12 in the gallop, which
   * passes 6.
   */
  pitch?: number;
}

/** The movement of walking or running. A foot folds while its leg swings forwards. */
export function steps(duration: number, { beats, stride, lift, order, bob = 5, pitch = 1.2 }: Gait): AnimationSource {
  // The body rises at `beats * 2`, twice for each swing of a leg, but rocks once. The pauldron
  // takes its lag from `order[1]`, the entry of foreNear, because it hangs from that leg; it turns
  // against the leg by half the stride.
  const bones: Bones = {
    body: { y: wave(duration, bob, { beats: beats * 2, lag: 0.1 }), angle: wave(duration, pitch, { beats, lag: 0.1 }) },
    head: { angle: wave(duration, pitch * 2, { beats, lag: 0.35 }), y: wave(duration, bob * 0.8, { beats: beats * 2, lag: 0.35 }) },
    ruff: { angle: wave(duration, 2.5, { beats, lag: 0.3 }) },
    pauldron: { angle: wave(duration, -stride * 0.5, { beats, lag: order[1] ?? 0 }) },
  };
  // A missing entry in `order` counts as 0, so that leg starts with the beat. The foot runs 0.2
  // beats ahead of its upper leg, which makes the lag negative for a leg that starts at 0.
  legs.forEach((leg, i) => {
    const lag = order[i] ?? 0;
    bones[`${leg}Upper`] = { angle: wave(duration, stride, { beats, lag }) };
    bones[`${leg}Foot`] = { angle: wave(duration, -lift, { beats, lag: lag - 0.2, middle: -lift * 0.55 }) };
  });
  // The tail sways at half the pace, in whole beats and at least one: 4 beats give 2, and 1 beat
  // still gives 1.
  return together({ duration, bones }, { bones: tail(duration, Math.max(1, Math.round(beats / 2)), 5) });
}

/**
 * Joints farther along swing later and wider, so a wave runs down the tail. With a size of 5,
 * joint 0 swings by 3 and joint 8 by 5.4.
 */
function tail(duration: number, beats: number, size: number): Bones {
  return Object.fromEntries(
    tailJoints.map((_, i) => [`tail${i}`, { angle: wave(duration, size * (0.6 + i * 0.06), { beats, lag: i * 0.09 }) }]),
  );
}

/** The mouth begins to open at `start`, is wide open between `open` and `close`, and is closed at `end`. */
export const roar = (start: number, open: number, close: number, end: number): Bones => ({
  jaw: { y: ease(0, 0, start, 0, open, -40, close, -36, end, 0), scaleY: ease(start, 1, open, 1.12, close, 1.1, end, 1) },
  muzzle: { y: ease(0, 0, start, 0, open, 9, close, 7, end, 0) },
  eyes: { y: ease(0, 0, start, 0, open, 5, close, 4, end, 0), scaleY: ease(start, 1, open, 0.82, close, 0.85, end, 1) },
});

/** The flames flicker. */
export const burning = (duration: number, beats: number): AnimationSource => ({
  duration,
  bones: {
    maneFire: {
      scaleX: wave(duration, 0.05, { beats, middle: 1.08 }),
      scaleY: wave(duration, 0.08, { beats, lag: 0.3, middle: 1.1 }),
      angle: wave(duration, 5, { beats: Math.max(1, beats / 2) }),
    },
    ...Object.fromEntries(
      legs.map((leg, i) => [
        `${leg}Fire`,
        {
          scaleX: wave(duration, 0.15, { beats, lag: i * 0.2, middle: 1.1 }),
          scaleY: wave(duration, 0.3, { beats, lag: i * 0.3, middle: 1.2 }),
        },
      ]),
    ),
    backFire: { scaleX: wave(duration, 0.05, { beats, middle: 1 }), scaleY: wave(duration, 0.16, { beats, lag: 0.4, middle: 1.05 }) },
    tailFire: { scaleX: wave(duration, 0.15, { beats, middle: 1 }), scaleY: wave(duration, 0.2, { beats, lag: 0.4, middle: 1 }) },
    aura: { scaleX: wave(duration, 0.05, { beats, middle: 1.1 }), scaleY: wave(duration, 0.05, { beats, lag: 0.25, middle: 0.95 }) },
  },
});

/** The tiger stands and breathes with its shoulders low, ready to jump. */
export function ready(duration: number, breaths: number): AnimationSource {
  // The `middle` values are the stance itself, and the waves only breathe around them. Several
  // tracks in the moves start from the same numbers, such as -8 for foreNearUpper and 14 for
  // foreFarUpper, so a change here has to be repeated there or the legs jump.
  return {
    duration,
    bones: {
      body: { y: wave(duration, 4, { beats: breaths, middle: -10 }), angle: wave(duration, 0.8, { beats: breaths, middle: -3 }) },
      torso: { scaleY: wave(duration, 0.018, { beats: breaths, middle: 1 }) },
      head: { y: wave(duration, 4, { beats: breaths, lag: 0.15, middle: -8 }), angle: wave(duration, 2, { beats: breaths, lag: 0.2 }) },
      ruff: { angle: wave(duration, 2, { beats: breaths, lag: 0.25 }) },
      hindNearUpper: { angle: wave(duration, 1, { beats: breaths, middle: -10 }) },
      hindNearFoot: { angle: wave(duration, 1, { beats: breaths, middle: 12 }) },
      hindFarUpper: { angle: wave(duration, 1, { beats: breaths, middle: 14 }) },
      hindFarFoot: { angle: wave(duration, 1, { beats: breaths, middle: -8 }) },
      foreNearUpper: { angle: wave(duration, 1, { beats: breaths, middle: -8 }) },
      foreNearFoot: { angle: wave(duration, 1, { beats: breaths, middle: 8 }) },
      foreFarUpper: { angle: wave(duration, 1, { beats: breaths, middle: 14 }) },
      foreFarFoot: { angle: wave(duration, 1, { beats: breaths, middle: -6 }) },
      ...tail(duration, Math.max(1, breaths / 2), 7),
    },
  };
}

/**
 * The legs start a quarter of a beat apart. With a duration of 4.8 and 4 beats, a beat lasts 1.2
 * and the next leg follows after 0.3.
 */
export const walk = (duration: number, beats: number) =>
  steps(duration, { beats, stride: 17, lift: 17, order: [0, 0.25, 0.5, 0.75], bob: 5 });
