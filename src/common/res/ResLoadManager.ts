import { assets } from '#engine/assets/Assets';
import { startScreen } from '#engine/host/startScreen';
import { AudioManager } from '#GameUtils/AudioManager';
import { Func } from '#GameUtils/Func';
import { i18nMgr } from '#i18n/i18nMgr';

const { tap, fashe, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming } = AudioManager.GAME_SFX;

/** What is heard of the first shots and catches; made only then, it would come late. */
const shooting = ['effect/hit', 'effect/catch_small', 'fish/g2', 'fish/g3', 'fish/g4', 'effect/catch_middle', 'effect/catch_big'] as const;

/** Begins to load, while the player logs in, what the first minutes in lobby and room need. */
export class ResLoadManager {
  static readonly instance = new ResLoadManager();

  /** First the lobby, which whoever has played before is on the way to already; nothing else may hold it up. */
  preloadInit(): void {
    assets.load('prefab', 'scene/ViewMain', () => startScreen.after(() => this.preloadRest()));
    // The names on the lobby's gates and buttons are loaded apart from it.
    for (const name of ['lobby/1', 'hall/btn/task']) assets.preload('frame', i18nMgr.getSpritePath(name));
    // A newcomer's first tap brings up the terms, and the lobby welcomes them.
    if (!Func.getLastLoginAccount()) for (const window of ['LittleAgreeMent', 'newPlayer']) assets.preload('prefab', `Win1/Win1${window}`);
    AudioManager.preload([tap]);
  }

  /** What comes up some time in the first minutes. */
  private preloadRest(): void {
    AudioManager.preload([fashe, ...shooting, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming]);
    // Whoever comes back is mostly greeted by the calendar: later, it would come under the first tap. Everybody is on the way to the sea.
    if (Func.getLastLoginAccount()) assets.preload('prefab', 'Win1/Win1ChkIn');
    assets.wish('prefab', 'scene/ViewFishing');
    for (const window of ['Win1Setting', 'Win1Language']) assets.wish('prefab', `Win1/${window}`);
    for (const name of ['kulou', 'coming']) {
      for (const path of assets.list('skeleton', `res/ani/newfishani/${name}`)) assets.wish('skeleton', path);
    }
    for (const path of assets.list('atlas', 'res/action/boss/imgbosscomming')) assets.wish('atlas', path);
  }
}
