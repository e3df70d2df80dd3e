import { assets } from '#engine/assets/Assets';
import { AudioManager } from '../../GameUtils/AudioManager';
import { i18nMgr } from '../../i18n/i18nMgr';

const { tap, fashe, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming } = AudioManager.GAME_SFX;

/** Begins to load, while the player logs in, what the first minutes in lobby and room need. */
export class ResLoadManager {
  static readonly instance = new ResLoadManager();

  /** First the lobby, for whoever played before is on the way there already; what the room needs must not hold it up. */
  preloadInit(): void {
    AudioManager.preload([tap]);
    // A newcomer's first tap brings up the terms.
    assets.preload('prefab', 'Win1/Win1LittleAgreeMent');
    // The names on the lobby's gates and buttons are loaded apart from it.
    for (const name of ['lobby/1', 'hall/btn/task']) assets.preload('frame', i18nMgr.getSpritePath(name));
    // The lobby's background; a room's sea is loaded on the way there.
    assets.preload('atlas', 'res/bg');
    assets.load('prefab', 'scene/ViewMain', () => this.preloadRest());
  }

  private preloadRest(): void {
    for (const window of ['Win1Language', 'Win1Setting']) assets.preload('prefab', `Win1/${window}`);
    AudioManager.preload([fashe, jinbidiaoluo, jinbiget, levelUp, reward, bosscoming]);
    for (const name of ['kulou', 'coming']) {
      for (const path of assets.list('skeleton', `res/ani/newfishani/${name}`)) assets.preload('skeleton', path);
    }
    for (const path of assets.list('atlas', 'res/action/boss/imgbosscomming')) assets.preload('atlas', path);
  }
}
