import type { AnimationSource, BoneTracks } from '#engine/animation/SkeletonSource';
import { wave } from '../motion';
import { ripple } from '../serpent';

interface Flight {
  /** The names of the chains that trail behind, and how many sections each has. */
  trains: readonly string[];
  sections: number;
  /** The pairs of inner and outer wings, and how much later than the first pair each one beats. */
  wings: readonly (readonly [inner: string, outer: string, lag: number])[];
  /** How far the wings swing, in degrees. */
  reach: number;
}

/**
 * The movement of beating wings. They go down fast and stretched out, and up slowly and bent. The body rises with each stroke, and the tail
 * follows.
 */
export const flight =
  ({ trains, sections, wings, reach }: Flight) =>
  (duration: number, beats: number, strength: number): AnimationSource => {
    const bones: Record<string, BoneTracks> = {
      whole: { y: wave(duration, 13 * strength, { beats, lag: 0.35 }), angle: wave(duration, 2.5 * strength, { beats, lag: 0.1 }) },
      neck: { angle: wave(duration, 5 * strength, { beats, lag: 0.55 }) },
      crest: { angle: wave(duration, 7, { beats, lag: 0.75 }) },
    };
    for (const [inner, outer, lag] of wings) {
      bones[inner] = {
        angle: wave(duration, reach * strength, { beats, lag }),
        scaleY: wave(duration, 0.13 * strength, { beats, lag: lag + 0.05, middle: 0.94 }),
      };
      bones[outer] = {
        angle: wave(duration, reach * 0.8 * strength, { beats, lag: lag + 0.2 }),
        scaleX: wave(duration, 0.08 * strength, { beats, lag: lag + 0.25, middle: 0.97 }),
      };
    }
    trains.forEach((train, i) => {
      Object.assign(bones, ripple(train, sections, duration, 6 * strength, { beats, waves: 0.9, lag: 0.15 + 0.18 * i }));
    });
    return { duration, bones };
  };
