/*
 * Prepares the engine for tests with the built content: JSON is read from disk, each picture
 * becomes a texture without an image, and prefabs come from the modules under `resources`. A
 * module is loaded only when its path is requested. Config tables and English texts are awaited
 * before the data and overlays that are set up last.
 */
import { readFileSync } from 'node:fs';
import { vi } from 'vitest';
import { loadOverlays } from '#common/navigation/overlays';
import { Cache } from '#common/res/Cache';
import { CannonData } from '#data/CannonData';
import { ConfigTables } from '#data/ConfigTables';
import { assets } from '#engine/assets/Assets';
import { Texture } from '#engine/draw/Texture';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import type { Answers } from '#network/testing/Answers';
import type { ScriptedPrefab } from '#prefab/prefab';
import { buildContent } from '../../../tools/content/build';

export interface PrefabModule {
  default: ScriptedPrefab;
  sample?: (root: Node) => void;
  answers?: Answers;
}

const modules = import.meta.glob<PrefabModule>('../../../resources/**/*.tsx');
const root = '../../../resources/';
/**
 * Drops the theme after `@`: `shop/Page@dark` and `shop/Page` both give
 * `../../../resources/shop/Page.tsx`.
 */
const fileOf = (path: string) => `${root}${path.split('@')[0]}.tsx`;

/** The paths of all prefabs. */
export const prefabPaths = Object.keys(modules).map((file) => file.slice(root.length, -'.tsx'.length));

export async function loadModule(path: string): Promise<PrefabModule> {
  const read = modules[fileOf(path)];
  if (!read) throw new Error(`no prefab "${path}"`);
  return read();
}

const folder = '.cache/content/public/content/';

/** Uses the real content, but without its pictures. `arrives` can delay the moment at which the game receives a prefab's module. */
export async function useRealContent(arrives = (module: Promise<PrefabModule>) => module): Promise<void> {
  // Replaces any earlier stub of `fetch`, so a test that needs other answers must stub it after
  // this call.
  vi.stubGlobal('fetch', async () => new Response('{}'));
  for (const method of ['debug', 'log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  assets.setup(await buildContent({ root: process.cwd() }), {
    json: async (file) => JSON.parse(readFileSync(folder + file, 'utf8')),
    picture: async () => new Texture(null, 2048, 2048),
    prefab: async (path) => {
      const [, theme] = path.split('@');
      // `arrives` gets the promise while the module is still loading, so it can note the order of
      // requests.
      const { default: prefab } = await arrives(loadModule(path));
      return (theme ? prefab.inTheme(theme) : prefab).prepare();
    },
    hasPrefab: (path) => fileOf(path) in modules,
  });
  // The tables load one after another; one that never calls `loaded` would block the setup.
  for (const name of ['config0', 'config', 'config2']) await new Promise<void>((loaded) => ConfigTables.load(name, loaded));
  await assets.request('texts', 'en');
  i18nMgr.setLanguage('en');
  CannonData.init();
  Cache.init();
  loadOverlays();
}
