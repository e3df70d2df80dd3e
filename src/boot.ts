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
  /** Whether a step is drawn. Without it all are. */
  draws?: () => boolean;
  /** Everything can be loaded from now on, while the rest is still being prepared. */
  canLoad?: () => void;
  /** Whether a prefab is only needed behind the start screen. */
  hides?: (path: string) => boolean;
  /** A picture or another file of the content can't be had. */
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
  // A built page has asked for it by a name of its own.
  const early = document.querySelector(`link[href^="${contentFolder}index."]`)?.getAttribute('href');
  return (await fetchJson(early ?? `${contentFolder}index.json`)) as ContentIndex;
}

/** `path@theme` gives a window in another theme than its own. */
const fileOf = (path: string) => `../resources/${path.split('@')[0]}.tsx`;

async function readPrefab(path: string, isHidden: boolean): Promise<Prefab> {
  const [, theme] = path.split('@');
  const load = prefabs[fileOf(path)];
  if (!load) throw new Error(`no prefab "${path}"`);
  const prefab = await persist(() => load().catch(refuse));
  if (isHidden) {
    // Who comes here later sees it.
    startScreen.after(() => {
      assets.release(`prefab:${path}`);
      assets.loadLate('prefab', path, null, () => {});
    });
    return prefab.hidden();
  }
  return (theme ? prefab.inTheme(theme) : prefab).prepare();
}

/** Of an older version of the page the server has no files any more. */
async function refuse(error: Error): Promise<never> {
  throw (await host.isOutdated()) ? new FinalError(error.message) : error;
}
