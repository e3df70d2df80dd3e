import type { SkeletonFile } from '../assets/Content';
import type { AnimationSource, SkeletonSource } from './SkeletonSource';

/** Turns a skeleton's source into the file that the game loads. */
export function skeletonFile(
  { animations, ...data }: Omit<SkeletonSource, 'pictures'>,
  rest: Pick<SkeletonFile, 'atlas' | 'origins'>,
): SkeletonFile {
  const texts = Object.entries(animations).map(([name, animation]) => [name, JSON.stringify(animation)]);
  return { data, animations: Object.fromEntries(texts), shown: shownBy(Object.values(animations)), ...rest };
}

/** For each slot, by its name, the pictures that animations show in it. */
function shownBy(animations: readonly AnimationSource[]): Record<string, string[]> {
  const shown: Record<string, string[]> = {};
  for (const [slot, { picture = [] }] of animations.flatMap(({ slots = {} }) => Object.entries(slots))) {
    const names = picture.flatMap(([, name]) => name ?? []);
    if (names.length > 0) shown[slot] = [...new Set([...(shown[slot] ?? []), ...names])];
  }
  return shown;
}
