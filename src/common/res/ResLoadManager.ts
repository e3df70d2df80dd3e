import { assets } from '#engine/assets/Assets';
import { startScreen } from '#engine/host/startScreen';
import { AudioManager } from '#GameUtils/AudioManager';
import { Func } from '#GameUtils/Func';
import { i18nMgr } from '#i18n/i18nMgr';

const { tap, fashe, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming } = AudioManager.GAME_SFX;

/** The sounds of the first shots and catches. If they were only prepared when they are needed, they would come late. */
const shooting = ['effect/hit', 'effect/catch_small', 'fish/g2', 'fish/g3', 'fish/g4', 'effect/catch_middle', 'effect/catch_big'] as const;

/** Loads what the first minutes in the lobby and in a room need, while the player logs in. */
export class ResLoadManager {
  static readonly instance = new ResLoadManager();

  /** Loads the lobby first. Players who have played before are logged in automatically and need it at once, so the rest waits. */
  preloadInit(): void {
    assets.load('prefab', 'scene/ViewMain', () => startScreen.after(() => this.preloadRest()));
    // The lettering on the lobby's gates and buttons isn't part of the lobby's own files.
    for (const name of ['lobby/1', 'hall/btn/task']) assets.preload('frame', i18nMgr.getSpritePath(name));
    // A newcomer's first tap opens the terms, and in the lobby a welcome window opens.
    if (!Func.getLastLoginAccount()) for (const window of ['LittleAgreeMent', 'newPlayer']) assets.preload('prefab', `Win1/Win1${window}`);
    AudioManager.preload([tap]);
  }

  /** Loads what is needed some time in the first minutes. */
  private preloadRest(): void {
    AudioManager.preload([fashe, ...shooting, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming]);
    // Players who come back usually see the sign-in calendar first. If it loaded late, it would open under their first tap.
    if (Func.getLastLoginAccount()) assets.preload('prefab', 'Win1/Win1ChkIn');
    assets.wish('prefab', 'scene/ViewFishing');
    for (const window of ['Win1Setting', 'Win1Language']) assets.wish('prefab', `Win1/${window}`);
    for (const name of ['kulou', 'coming']) {
      for (const path of assets.list('skeleton', `res/ani/newfishani/${name}`)) assets.wish('skeleton', path);
    }
    for (const path of assets.list('atlas', 'res/action/boss/imgbosscomming')) assets.wish('atlas', path);
  }
}
