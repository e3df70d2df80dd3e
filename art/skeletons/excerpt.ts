/*
 * Cuts one animation out of a skeleton, drops the slots and pictures that it never shows, and
 * stretches or shortens its key times to the new length. The bones all stay, because a bone
 * without a visible slot can still carry others.
 */
import type { AnimationSource, Key, SkeletonSource } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';

/**
 * Makes a small skeleton with a single animation of another one. It contains only the parts that are visible in it, and takes this many
 * seconds.
 */
export function excerpt({ animations, ...skeleton }: SkeletonSource, from: string, name: string, seconds: number): SkeletonSource {
  const { duration, bones = {}, slots = {} } = animations[from] as AnimationSource;
  const pace = seconds / duration;
  // Only the time, the first entry of a key, changes. Going from 2 seconds to 0.5, the pace is
  // 0.25 and a key at 1.2 moves to 0.3.
  const paced = <Value extends Key | [number, string | null]>(keys: Value[]) =>
    keys.map(([time, ...rest]) => [thousandth(time * pace), ...rest] as unknown as Value);

  // An alpha track overrules the slot's resting alpha: a slot that rests at 0 stays if any key is
  // above 0.
  const shown = skeleton.slots.filter((slot) => {
    const alpha = slots[slot.name]?.alpha;
    return alpha ? alpha.some((key) => key[1] > 0) : slot.alpha !== 0;
  });
  const names = new Set(shown.map((slot) => slot.name));
  // Includes the pictures that a slot changes to during the animation, not just its first one.
  const pictures = new Set(shown.flatMap((slot) => [slot.picture, ...(slots[slot.name]?.picture ?? []).map((key) => key[1])]));
  return {
    ...skeleton,
    pictures: Object.fromEntries(Object.entries(skeleton.pictures).filter(([picture]) => pictures.has(picture))),
    slots: shown,
    animations: {
      [name]: {
        duration: seconds,
        bones: Object.fromEntries(
          Object.entries(bones).map(([bone, tracks]) => [
            bone,
            Object.fromEntries(Object.entries(tracks).map(([track, keys]) => [track, paced(keys as Key[])])),
          ]),
        ),
        slots: Object.fromEntries(
          Object.entries(slots)
            .filter(([slot]) => names.has(slot))
            .map(([slot, { alpha, picture }]) => [
              slot,
              { ...(alpha && { alpha: paced(alpha) }), ...(picture && { picture: paced(picture) }) },
            ]),
        ),
      },
    },
  };
}
