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

// Nothing waits for it here: the scenes' code, which it loads, needs this file to have run.
start().catch((error) => {
  report(error, 'start');
  startScreen.fail();
});

async function start(): Promise<void> {
  // Whoever comes back is logged in as soon as that can be, and only passes through the first scenes. A shell brings its files up to date there.
  const comesBack = Boolean(Func.getLastLoginAccount()) && !isThirdSDKLogin() && !files;
  const passed = new Set(comesBack ? ['scene/ViewWecome', 'scene/ViewLogin', 'Win1/Win1Loading'] : []);
  if (comesBack) SocketMananger.prepare();
  const canvas = document.getElementById('game') as HTMLCanvasElement;
  const query = new URLSearchParams(location.search);
  // Whoever plays for a test on a machine without a graphics card would mostly wait for the drawing.
  const every = Number(query.get('drawEvery')) || 1;
  const language = startLanguage();
  // Whoever plays for a test reads the screen through it.
  const journey = query.has('journey') && import('./journey');
  const host = await boot(canvas, {
    draws: () => loop.frame % every === 0,
    canLoad: () => loadFirst(language),
    hides: (path) => passed.delete(path),
    misses: missFile,
  });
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

/** What the first screens need, in the order in which they need it. Each of them would only ask for its own. */
function loadFirst(language: LanguageCode): void {
  assets.preload('texts', language);
  for (const tables of ['config0', 'config']) assets.preload('tables', tables);
  for (const scene of ['ViewWecome', 'ViewLogin']) assets.preload('prefab', `scene/${scene}`);
  // Whoever has played before only passes through the login. The others look at it first.
  if (Func.getLastLoginAccount()) assets.preload('prefab', 'scene/ViewMain');
  else assets.wish('prefab', 'scene/ViewMain');
}

/** The game starts without them, and also plays when they can't be had. */
function bringSounds(): void {
  assets.load('sounds', 'all', (_error, sounds) => {
    // Some callers and tables still name the file that a sound once was.
    if (sounds) AudioManager.use(new Audio((path) => sounds[path.replace(/\.(m4a|mp3)$/, '')]));
  });
}
