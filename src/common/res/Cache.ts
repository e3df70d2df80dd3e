import type { Prefab } from '#engine/assets/Prefab';
import { ResManager } from './ResManager';

const labels = new Map<string, Prefab>();
const richLabels = new Map<string, Prefab>();

/** Prefabs that code makes texts from at any moment, without waiting for them. */
export const Cache = {
  init(): void {
    ResManager.instance().loadPrefab('Prefabs/labelTTF', (_error, prefab) => prefab && Cache.setPrefab('LabelTTF', prefab));
    ResManager.instance().loadPrefab('Prefabs/labelRTF', (_error, prefab) => prefab && Cache.setRtPrefab('labelRTF', prefab));
  },

  setPrefab(name: string, prefab: Prefab): void {
    labels.set(name, prefab);
  },
  getPrefab: (name: string): Prefab | undefined => labels.get(name),

  setRtPrefab(name: string, prefab: Prefab): void {
    richLabels.set(name, prefab);
  },
  getRtPrefab: (name: string): Prefab | undefined => richLabels.get(name),
};
