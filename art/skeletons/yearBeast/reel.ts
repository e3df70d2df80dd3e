import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { numbered, photographed } from '../frames';

/** A movement as so many pictures, shown so many times. One that goes round ends just before its beginning. */
export interface Scene {
  move: AnimationSource;
  count: number;
  times?: number;
  /** Seconds, where only a part is shown. */
  from?: number;
  to?: number;
}

interface Reel {
  figure: Omit<SkeletonSource, 'animations'>;
  scale: number;
  /** Where the figure stands, to the right and up from the middle. */
  at: readonly [right: number, up: number];
}

/** Scene after scene as the frames `name_0`, `name_1`, … Few pictures go a long way: those shown again are kept only once. */
export function reel(name: string, { figure, scale, at }: Reel, scenes: readonly Scene[]) {
  const pictures = scenes.flatMap(({ move, count, times = 1, from = 0, to = move.duration }) => {
    const moments = Array.from({ length: count }, (_, i) => from + ((to - from) * i) / count);
    const seen = photographed(figure, move, moments, { size: [590, 590], from: at, scale });
    return Array.from({ length: times }, () => seen).flat();
  });
  return numbered(name, pictures);
}
