/*
 * Scales a skeleton by one factor: the sizes of its pictures, the positions of its bones and the x
 * and y keys of its animations change together, so that the joints still fit the pictures. Angles,
 * times and other tracks are passed on as they are, and the source itself is not changed.
 */
import type { AnimationSource, BoneTracks, Key, SkeletonSource } from '#engine/animation/SkeletonSource';
import { short } from '../draw';

/** The same skeleton, drawn smaller. It needs only as many pixels as it shows. */
export function reduced({ pictures, bones, animations, ...others }: SkeletonSource, size: number): SkeletonSource {
  // Without a g flag, only the first pair is replaced, so sizes further inside the picture, such
  // as those of masks, stay.
  const picture = (svg: string) =>
    svg.replace(/width="([\d.]+)" height="([\d.]+)"/, (_, width: string, height: string) => {
      return `width="${short(Number(width) * size, 2)}" height="${short(Number(height) * size, 2)}"`;
    });
  const keys = (all: Key[]) => all.map(([time, value, ...way]): Key => [time, Math.round(value * size * 100) / 100, ...way]);
  const tracks = ({ x, y, ...kept }: BoneTracks): BoneTracks => ({ ...kept, ...(x ? { x: keys(x) } : {}), ...(y ? { y: keys(y) } : {}) });
  const animation = ({ bones: moves = {}, ...kept }: AnimationSource): AnimationSource => ({ ...kept, bones: each(moves, tracks) });
  return {
    ...others,
    pictures: each(pictures, picture),
    bones: bones.map(({ x = 0, y = 0, ...bone }) => ({ ...bone, x: x * size, y: y * size })),
    animations: each(animations, animation),
  };
}

const each = <Value>(all: Record<string, Value>, change: (value: Value) => Value): Record<string, Value> =>
  Object.fromEntries(Object.entries(all).map(([name, value]) => [name, change(value)]));
