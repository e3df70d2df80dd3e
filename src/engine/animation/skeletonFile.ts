import type { SkeletonFile } from '../assets/Content';
import type { AnimationSource, SkeletonSource } from './SkeletonSource';

/** Writes a skeleton as it is loaded. */
export function skeletonFile(
  { animations, ...data }: Omit<SkeletonSource, 'pictures'>,
  rest: Pick<SkeletonFile, 'atlas' | 'origins'>,
): SkeletonFile {
  const texts = Object.entries(animations).map(([name, animation]) => [name, JSON.stringify(animation)]);
  return { data, animations: Object.fromEntries(texts), shown: shownBy(Object.values(animations)), ...rest };
}

/** The pictures that animations put into the slots, by the slot's name. */
function shownBy(animations: readonly AnimationSource[]): Record<string, string[]> {
  const shown: Record<string, string[]> = {};
  for (const [slot, { picture = [] }] of animations.flatMap(({ slots = {} }) => Object.entries(slots))) {
    const names = picture.flatMap(([, name]) => name ?? []);
    if (names.length > 0) shown[slot] = [...new Set([...(shown[slot] ?? []), ...names])];
  }
  return shown;
}
