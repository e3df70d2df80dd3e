import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';

const folder = 'Prefabs';
const names = ['labelTTF', 'labelRTF'] as const;

/** Prefabs that code makes nodes from at any moment, without waiting for them. */
export const Cache = {
  init(): void {
    for (const name of names) assets.preload('prefab', `${folder}/${name}`);
  },

  getPrefab(name: (typeof names)[number]): Prefab | null {
    return assets.get('prefab', `${folder}/${name}`);
  },
};
