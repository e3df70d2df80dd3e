import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';

const paths: Readonly<Record<string, string>> = { LabelTTF: 'Prefabs/labelTTF', labelRTF: 'Prefabs/labelRTF' };
/** Prefabs that shells and pages outside of this repository have added, or set instead of the usual ones. */
const given = new Map<string, Prefab>();

const get = (name: string): Prefab | null => given.get(name) ?? assets.get('prefab', paths[name] ?? name);
const set = (name: string, prefab: Prefab): void => void given.set(name, prefab);

/** Prefabs for texts that code may create at any moment. They load in advance, so that no caller has to wait. */
export const Cache = {
  init(): void {
    for (const path of Object.values(paths)) assets.preload('prefab', path);
  },

  getPrefab: get,
  setPrefab: set,
  /** The same for rich texts. */
  getRtPrefab: get,
  setRtPrefab: set,
};
