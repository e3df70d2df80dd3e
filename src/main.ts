import { assets } from '#engine/assets/Assets';
import { Audio } from '#engine/audio/Audio';
import { useTextInput } from '#engine/controls/TextInput';
import { browserTextInput } from '#engine/host/browserTextInput';
import { listenToPointers, pagePoint } from '#engine/host/pagePointers';
import { boot } from './boot';
import { FitManager } from './common/FitManager';
import { Mgr } from './common/Mgr';
import { scenes } from './common/scenes';
import { AudioManager } from './GameUtils/AudioManager';
import { GlobalManager } from './GameUtils/GlobalManager';
import { i18nMgr } from './i18n/i18nMgr';
import { startLanguage } from './i18n/startLanguage';

const canvas = document.getElementById('game') as HTMLCanvasElement;
const host = await boot(canvas);
listenToPointers(canvas);
useTextInput(browserTextInput((point) => pagePoint(canvas, point)));

const language = startLanguage();
const [sounds] = await Promise.all([assets.request('sounds', 'all'), assets.request('texts', language)]);
i18nMgr.setLanguage(language);
// Some callers and tables still name the file that a sound once was.
AudioManager.use(new Audio((path) => sounds[path.replace(/\.(m4a|mp3)$/, '')]));
GlobalManager.init();
FitManager.init();
Mgr.getInstance();

// Whoever plays for a test reads the screen through it.
if (new URLSearchParams(location.search).has('journey')) await import('./journey');

host.run();
scenes.load('ViewWecome');
