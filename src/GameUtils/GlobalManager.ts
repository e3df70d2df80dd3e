import { host } from '#engine/host/Host';
import { loop } from '#engine/Loop';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { AudioManager } from './AudioManager';
import { consoleLog } from './consoleLog';
import { LNotificationCenter } from './LNotificationCenter';
import { NotifyKey } from './NotifyKey';
import { Link } from './ports/Link';

/** Milliseconds after the return in which the device's network wakes up. */
const networkWakesIn = 100;

/** Lets the game rest while the player doesn't see it. */
export class GlobalManager {
  static isEnterBackGround = false;
  /** The player who invited this one, as the lobby's address says; 0 for none. */
  static inviteId = 0;
  private static waking: TimerHandle | null = null;
  private static started = false;

  /** For the program's start; later calls change nothing. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    host.events.on('hide', this.hide, this);
    host.events.on('show', this.show, this);
    // Only a room and the lobby's windows hear of it: from elsewhere the way back leaves the page.
    host.events.on('back', () => LNotificationCenter.postNotification(NotifyKey.ON_GAME_EXIT));
  }

  private static hide(): void {
    if (this.isEnterBackGround) return;
    consoleLog('====游戏切换到后台====');
    this.isEnterBackGround = true;
    if (this.waking !== null) clock.cancel(this.waking);
    AudioManager.stopMusic();
    AudioManager.pauseAll();
    loop.paused = true;
    Link.clearHeartBeat();
  }

  private static show(): void {
    if (!this.isEnterBackGround) return;
    consoleLog('====游戏切换到前台====');
    this.isEnterBackGround = false;
    loop.paused = false;
    AudioManager.resumeEffect();
    AudioManager.resumeSound();
    this.waking = clock.after(networkWakesIn, () => {
      // A lost connection keeps what it held until it is back.
      if (!Link.getConnectState()) return;
      Link.startHeartBeat();
      // The device may have put its own clock right meanwhile.
      Link.syncTime();
      Link.sendHeld();
    });
  }
}
