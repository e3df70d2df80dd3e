import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { numbered, photographed } from '../frames';

/**
 * A part of a film: a movement in `count` pictures, which are shown `times` times. The last picture is just before the end, because there
 * the movement begins again.
 */
export interface Scene {
  move: AnimationSource;
  count: number;
  times?: number;
  /** The first and the last second, if only a part of the movement is shown. */
  from?: number;
  to?: number;
}

interface Reel {
  figure: Omit<SkeletonSource, 'animations'>;
  scale: number;
  /** How far the figure is moved from the middle, to the right and upwards. */
  at: readonly [right: number, up: number];
}

/**
 * Puts scenes one after the other, as the frames `name_0`, `name_1` and so on. Repeated pictures need no more space, because equal ones are stored
 * only once.
 */
export function reel(name: string, { figure, scale, at }: Reel, scenes: readonly Scene[]) {
  const pictures = scenes.flatMap(({ move, count, times = 1, from = 0, to = move.duration }) => {
    const moments = Array.from({ length: count }, (_, i) => from + ((to - from) * i) / count);
    const seen = photographed(figure, move, moments, { size: [590, 590], from: at, scale });
    return Array.from({ length: times }, () => seen).flat();
  });
  return numbered(name, pictures);
}
