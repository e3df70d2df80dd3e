import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { thousandth } from '../../rounding';
import type { Limb } from '../figure';

// Several figures in one skeleton. The names of each figure's limbs begin with the figure's name.

/** The limbs of a figure that stands on a new limb, the `carrier`, which has the figure's name. */
export function cast(name: string, parts: Record<string, Limb>, carrier: Limb, without: readonly string[] = []): Record<string, Limb> {
  const limbs: Record<string, Limb> = { [name]: carrier };
  for (const [part, limb] of Object.entries(parts)) {
    if (without.includes(part)) continue;
    const { on, like, ...rest } = limb;
    // The root of the figure is placed where the carrier is.
    limbs[`${name}-${part}`] = {
      ...rest,
      ...(on === undefined ? { on: name, at: carrier.at } : { on: `${name}-${on}` }),
      ...(like === undefined ? {} : { like: `${name}-${like}` }),
    };
  }
  return limbs;
}

/** A figure's movement, for those of its limbs that this skeleton has. It begins `late` seconds later, and ends in time. */
export function acting(
  name: string,
  limbs: Record<string, Limb>,
  { bones = {}, slots = {} }: AnimationSource,
  late: number,
  duration: number,
): AnimationSource {
  const known = (part: string) => `${name}-${part}` in limbs;
  const moved = <Key extends readonly [number, ...unknown[]]>(keys: readonly Key[]): Key[] => {
    const later = keys.map(([time, ...rest]) => [thousandth(time + late), ...rest] as unknown as Key);
    const [before, within] = [later.filter(([time]) => time <= 0).at(-1), later.filter(([time]) => time > 0 && time <= duration)];
    return before ? [[0, ...before.slice(1)] as unknown as Key, ...within] : within;
  };
  const all = <Tracks extends object>(owners: Record<string, Tracks>): Record<string, Tracks> =>
    Object.fromEntries(
      Object.entries(owners)
        .filter(([part]) => known(part))
        .map(([part, tracks]) => [
          `${name}-${part}`,
          Object.fromEntries(
            Object.entries(tracks).map(([track, keys]) => [
              track,
              moved(keys as [number, unknown][]).map((key) => (typeof key[1] === 'string' ? [key[0], `${name}-${key[1]}`] : key)),
            ]),
          ) as Tracks,
        ]),
    );
  return { duration, bones: all(bones), slots: all(slots) };
}
