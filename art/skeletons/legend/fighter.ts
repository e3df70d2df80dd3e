import type { AnimationSource, BoneTracks, SkeletonSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../motion';

/** The animation without the movements of bones that the figure doesn't have. */
export const only = (bones: readonly { name: string }[], animation: AnimationSource): AnimationSource => ({
  ...animation,
  bones: Object.fromEntries(Object.entries(animation.bones ?? {}).filter(([name]) => bones.some((bone) => bone.name === name))),
});

/** A figure's animations. `moves` makes them for all slots that the figure shows. */
export const movements = (
  { bones, slots }: Pick<SkeletonSource, 'bones' | 'slots'>,
  moves: (slots: readonly string[]) => Record<string, AnimationSource>,
): Record<string, AnimationSource> =>
  Object.fromEntries(Object.entries(moves(slots.map((slot) => slot.name))).map(([name, move]) => [name, only(bones, move)]));

/** A fighter who breathes so many `beats`, while cloth, tail and plumes wave in the current. */
export function ready(duration: number, beats: number, strength = 1): AnimationSource {
  const swing = (size: number, lag: number, middle = 0, times = 1) =>
    wave(duration, size * strength, { beats: beats * times, lag, middle });
  return {
    duration,
    bones: {
      whole: { y: swing(10, 0), angle: swing(1.6, 0.3) },
      cloud: { angle: swing(2, 0.4), scaleX: swing(0.03, 0.2, 1), scaleY: swing(0.05, 0.45, 1) },
      chest: { angle: swing(2, 0.15), scaleY: swing(0.014, 0.1, 1) },
      head: { angle: swing(3.5, 0.3), y: swing(2.5, 0.2) },
      plumes: { angle: swing(6, 0.5) },
      cape: { angle: swing(5, 0.35), scaleY: swing(0.08, 0.1, 1, 2), scaleX: swing(0.03, 0.3, 1) },
      tail: { angle: swing(9, 0.5) },
      farArm: { angle: swing(5, 0.25) },
      farFore: { angle: swing(7, 0.35) },
      nearArm: { angle: swing(4, 0.2) },
      nearFore: { angle: swing(4, 0.3) },
    },
  };
}

/** A blow from the front, which can be added to any other movement. */
export const struck = (duration: number): Record<string, BoneTracks> => ({
  whole: {
    x: sharp(0, 0, 0.06, -34, 0.14, 14, 0.24, -8, 0.36, 0),
    angle: ease(0, 0, 0.08, 11, 0.32, -4, duration, 0),
    scaleY: ease(0, 1, 0.07, 0.92, 0.24, 1.04, duration, 1),
  },
  head: { angle: ease(0, 0, 0.08, 20, 0.34, -8, duration, 0) },
  farArm: { angle: ease(0, 0, 0.1, 40, duration, 0) },
});
