import { assets } from '#engine/assets/Assets';
import type { ContentIndex } from '#engine/assets/Content';
import type { Prefab } from '#engine/assets/Prefab';
import { pageReader } from '#engine/assets/pageReader';
import { BrowserHost } from '#engine/host/BrowserHost';
import { fetchJson } from '#engine/host/fetchFile';
import { host } from '#engine/host/Host';
import { FinalError, persist } from '#engine/host/persist';
import { startScreen } from '#engine/host/startScreen';
import { loop } from '#engine/Loop';
import { Renderer } from '#engine/render/Renderer';
import { designHeight, stage } from '#engine/Stage';
import { setTextScale } from '#engine/text/TextPicture';
import { loadLetters } from './letters';
import type { ScriptedPrefab } from './prefab/prefab';

const contentFolder = '/content/';

/** Every prefab is a chunk of its own, fetched when its window first opens. */
const prefabs = import.meta.glob<ScriptedPrefab>('../resources/**/*.tsx', { import: 'default' });

interface Options {
  /** Whether a step is drawn; all are if this isn't given. */
  draws?: () => boolean;
  /** Called as soon as files can be loaded, while the rest is still being prepared. */
  canLoad?: () => void;
  /** Whether a prefab stays hidden behind the start screen, so that it needs no pictures. */
  hides?: (path: string) => boolean;
  /** Called when a window's code, a picture or another file can't be loaded. */
  misses?: () => void;
}

/** Puts the engine on a canvas: renderer, content, touches and sound. Nothing moves before `run`. */
export async function boot(
  canvas: HTMLCanvasElement,
  { draws = () => true, canLoad, hides = () => false, misses }: Options = {},
): Promise<BrowserHost> {
  const content = readIndex().then((index) => {
    assets.setup(index, {
      ...pageReader(contentFolder, (path) => readPrefab(path, hides(path)), misses),
      hasPrefab: (path) => fileOf(path) in prefabs,
    });
    canLoad?.();
  });
  const renderer = new Renderer(canvas);
  await Promise.all([content, loadLetters()]);
  loop.afterStep(() => !startScreen.isUp && draws() && renderer.render(stage.scene), true);
  return new BrowserHost(canvas, {
    resize(width, height, pixelRatio) {
      renderer.resize(width, height, pixelRatio);
      setTextScale((height * pixelRatio) / designHeight);
    },
  });
}

async function readIndex(): Promise<ContentIndex> {
  // A built page preloads it, under a name that changes with every version.
  const early = document.querySelector(`link[href^="${contentFolder}index."]`)?.getAttribute('href');
  return (await fetchJson(early ?? `${contentFolder}index.json`)) as ContentIndex;
}

/** `path@theme` is a window in another theme than its own. */
const fileOf = (path: string) => `../resources/${path.split('@')[0]}.tsx`;

async function readPrefab(path: string, isHidden: boolean): Promise<Prefab> {
  const [, theme] = path.split('@');
  const load = prefabs[fileOf(path)];
  if (!load) throw new Error(`no prefab "${path}"`);
  const prefab = await persist(() => load().catch(refuse));
  if (isHidden) {
    // Players who come here later see it.
    startScreen.after(() => {
      assets.release(`prefab:${path}`);
      assets.loadLate('prefab', path, null, () => {});
    });
    return prefab.hidden();
  }
  return (theme ? prefab.inTheme(theme) : prefab).prepare();
}

/** The server no longer has the files of an older version of the page: trying again would be useless. */
async function refuse(error: Error): Promise<never> {
  throw (await host.isOutdated()) ? new FinalError(error.message) : error;
}
