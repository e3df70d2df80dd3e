import { host } from '#engine/host/Host';
import { loop } from '#engine/Loop';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { AudioManager } from './AudioManager';
import { consoleLog } from './consoleLog';
import { GlobalTimer } from './GlobalTimer';
import { LNotificationCenter } from './LNotificationCenter';
import { NotifyKey } from './NotifyKey';
import { Link } from './ports/Link';

/** Milliseconds that the device's network needs to wake up after the player has returned. */
const networkWakesIn = 100;

/** Pauses the game while the player doesn't see it. */
export class GlobalManager {
  static isEnterBackGround = false;
  /** The UserID of the player who has invited this one, taken from the page's address; 0 if there is none. */
  static inviteId = 0;
  private static waking: TimerHandle | null = null;
  private static started = false;

  /** Called when the program starts. Further calls do nothing. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    host.events.on('hide', this.hide, this);
    host.events.on('show', this.show, this);
    // Rooms and the lobby's windows react to it. In all other places, the back button leaves the page.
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
    GlobalTimer.awake();
    loop.paused = false;
    AudioManager.resumeEffect();
    AudioManager.resumeSound();
    this.waking = clock.after(networkWakesIn, () => {
      // Without a connection, the messages stay queued until it is restored.
      if (!Link.getConnectState()) return;
      Link.startHeartBeat();
      // The device may have corrected its own clock meanwhile.
      Link.syncTime();
      Link.sendHeld();
    });
  }
}
