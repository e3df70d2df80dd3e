import '#engine/host/olderBrowsers';
import { missFile } from '#common/navigation/missing';
import { assets } from '#engine/assets/Assets';
import { Audio } from '#engine/audio/Audio';
import { useTextInput } from '#engine/controls/TextInput';
import { usePages } from '#engine/controls/WebView';
import { browserPages } from '#engine/host/browserPages';
import { browserTextInput } from '#engine/host/browserTextInput';
import { files } from '#engine/host/files';
import { listenToPointers, pagePoint } from '#engine/host/pagePointers';
import { startScreen } from '#engine/host/startScreen';
import { loop } from '#engine/Loop';
import type { Point } from '#engine/Matrix';
import { report } from '#engine/report';
import { boot } from './boot';
import { FitManager } from './common/screen/FitManager';
import { scenes } from './common/windows/scenes';
import { AudioManager } from './GameUtils/AudioManager';
import { Func } from './GameUtils/Func';
import { GlobalManager } from './GameUtils/GlobalManager';
import { i18nMgr, type LanguageCode } from './i18n/i18nMgr';
import { startLanguage } from './i18n/startLanguage';
import { SocketMananger } from './network/socket/SocketMananger';
import { isThirdSDKLogin } from './platform/editions';
import './wiring';

// Not awaited: it loads the scenes' code, which needs this file to have run to its end.
start().catch((error) => {
  report(error, 'start');
  startScreen.fail();
});

async function start(): Promise<void> {
  // Players who come back are logged in at once, and only pass through the first scenes. In a shell they see them, because it updates its files there.
  const comesBack = Boolean(Func.getLastLoginAccount()) && !isThirdSDKLogin() && !files;
  const passed = new Set(comesBack ? ['scene/ViewWecome', 'scene/ViewLogin', 'Win1/Win1Loading'] : []);
  if (comesBack) SocketMananger.prepare();
  const canvas = document.getElementById('game') as HTMLCanvasElement;
  const query = new URLSearchParams(location.search);
  // For tests: without a graphics card drawing takes most of the time, so only every so many frames are drawn.
  const every = Number(query.get('drawEvery')) || 1;
  const language = startLanguage();
  // For tests, which read the screen through it.
  const journey = query.has('journey') && import('./journey');
  const host = await boot(canvas, {
    draws: () => loop.frame % every === 0,
    canLoad: () => loadFirst(language),
    hides: (path) => passed.delete(path),
    misses: missFile,
  });
  if (!(await startScreen.showsPictures())) throw new Error("the browser doesn't support AVIF");
  listenToPointers(canvas);
  const toPage = (point: Point) => pagePoint(canvas, point);
  useTextInput(browserTextInput(toPage));
  usePages(browserPages(toPage));

  await assets.request('texts', language);
  i18nMgr.setLanguage(language);
  AudioManager.bring = bringSounds;
  GlobalManager.init();
  FitManager.init();

  await journey;
  host.run();
  scenes.load('ViewWecome', comesBack ? undefined : startScreen.leave, startScreen.fail);
}

/** Loads what the first screens need, in the order in which they need it. By themselves, each would only ask for its own files, and later. */
function loadFirst(language: LanguageCode): void {
  assets.preload('texts', language);
  for (const tables of ['config0', 'config']) assets.preload('tables', tables);
  for (const scene of ['ViewWecome', 'ViewLogin']) assets.preload('prefab', `scene/${scene}`);
  // Players who have been here before only pass through the login; the others look at it first.
  if (Func.getLastLoginAccount()) assets.preload('prefab', 'scene/ViewMain');
  else assets.wish('prefab', 'scene/ViewMain');
}

/** The game starts before they are there, and can be played without them. */
function bringSounds(): void {
  assets.load('sounds', 'all', (_error, sounds) => {
    // Some callers and tables name a sound by the file that it used to be.
    if (sounds) AudioManager.use(new Audio((path) => sounds[path.replace(/\.(m4a|mp3)$/, '')]));
  });
}
