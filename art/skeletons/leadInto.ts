/*
 * Bends the last `seconds` of every bone track towards the value with which the next animation
 * begins. Bones from either animation take part, and a track that only one of them has starts from
 * or leads to its rest value, 1 for scales and 0 otherwise. Slots pass through unchanged.
 */
import { Curve } from '#engine/animation/Curve';
import type { AnimationSource, BoneTracks, Key } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';

/** Changes the end of an animation so that it leads smoothly into the beginning of the next one, which the game plays right after it. */
export function leadInto(next: AnimationSource, animation: AnimationSource, seconds = 0.35): AnimationSource {
  const { duration, bones = {} } = animation;
  const start = duration - seconds;
  const led = (name: string): BoneTracks => {
    const [own = {}, other = {}] = [bones[name], next.bones?.[name]];
    const tracks: BoneTracks = {};
    for (const track of ['x', 'y', 'angle', 'scaleX', 'scaleY'] as const) {
      const [ownKeys, otherKeys] = [own[track], other[track]];
      if (!ownKeys && !otherKeys) continue;
      const rest: Key[] = [[0, track.startsWith('scale') ? 1 : 0]];
      const [before, after] = [new Curve(ownKeys ?? rest), new Curve(otherKeys ?? rest).at(0)];
      const steps = [0, 0.2, 0.4, 0.6, 0.8, 1].map((part): Key => {
        const time = start + seconds * part;
        const value = before.at(time);
        return [thousandth(time), thousandth(value + (after - value) * part * part * (3 - 2 * part))];
      });
      // Own keys from `start` on give way to six blended ones. Their weight is 0 at part 0, 0.352
      // at 0.4 and 1 at part 1, so the track bends away without a jump.
      tracks[track] = [...(ownKeys ?? rest).filter(([time]) => time < start), ...steps];
    }
    return tracks;
  };
  const names = new Set([...Object.keys(bones), ...Object.keys(next.bones ?? {})]);
  return { ...animation, bones: Object.fromEntries([...names].map((name) => [name, led(name)])) };
}
