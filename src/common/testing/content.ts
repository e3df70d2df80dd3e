import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { skeletonFile } from '#engine/animation/skeletonFile';
import { assets } from '#engine/assets/Assets';
import type { AtlasFile, FrameRow } from '#engine/assets/Content';
import type { Prefab } from '#engine/assets/Prefab';
import { Texture } from '#engine/draw/Texture';
import type { ManualClock } from '#engine/time/ManualClock';

interface TestContent {
  /** The pictures in each atlas, by name. Each is 10 by 10. */
  atlases?: Record<string, string[]>;
  skeletons?: Record<string, Partial<SkeletonSource>>;
  prefabs?: Record<string, Prefab | Promise<Prefab>>;
}

/** Gives the loader content that exists only for a test. */
export function useContent({ atlases = {}, skeletons = {}, prefabs = {} }: TestContent): void {
  const files = new Map<string, unknown>();
  const keep = (path: string, file: unknown) => {
    files.set(path, file);
    return [path, path];
  };
  const index = {
    atlases: Object.fromEntries(Object.entries(atlases).map(([path, names]) => keep(path, atlas(names)))),
    skeletons: Object.fromEntries(
      Object.entries(skeletons).map(([path, source]) =>
        keep(path, skeletonFile({ bones: [], slots: [], animations: {}, ...source }, { atlas: atlas([]), origins: {} })),
      ),
    ),
    fonts: {},
    tables: {},
    texts: {},
    sounds: '',
  };
  assets.setup(index, {
    json: async (file) => files.get(file),
    picture: async () => new Texture(null, 100, 100),
    hasPrefab: (path) => path in prefabs,
    prefab: async (path) => prefabs[path] ?? Promise.reject(new Error(`no prefab "${path}"`)),
  });
}

function atlas(names: string[]): AtlasFile {
  const row: FrameRow = [0, 0, 0, 10, 10, 0, 0, 10, 10];
  return { pages: [{ file: 'page', width: 100, height: 100, scale: 1 }], frames: Object.fromEntries(names.map((name) => [name, row])) };
}

/** Lets everything that was requested load. */
export const arrival = () => new Promise((go) => setTimeout(go));

/** Runs the game for a while, and lets everything load that it requests meanwhile, so that stories go on. */
export async function playOn(clock: ManualClock, seconds: number, rate?: number): Promise<void> {
  for (let passed = 0; passed < seconds; passed += 0.1) {
    clock.play(0.1, rate);
    await arrival();
  }
}
