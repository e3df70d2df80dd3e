import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';

const paths: Readonly<Record<string, string>> = { LabelTTF: 'Prefabs/labelTTF', labelRTF: 'Prefabs/labelRTF' };
/** What shells and pages outside have put in place of them, or beside them. */
const given = new Map<string, Prefab>();

const get = (name: string): Prefab | null => given.get(name) ?? assets.get('prefab', paths[name] ?? name);
const set = (name: string, prefab: Prefab): void => void given.set(name, prefab);

/** Prefabs that code makes texts from at any moment, without waiting for them. */
export const Cache = {
  init(): void {
    for (const path of Object.values(paths)) assets.preload('prefab', path);
  },

  getPrefab: get,
  setPrefab: set,
  /** Those of rich texts. */
  getRtPrefab: get,
  setRtPrefab: set,
};
