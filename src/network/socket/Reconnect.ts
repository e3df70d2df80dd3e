import { clock, type TimerHandle } from '#engine/time/Clock';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { Ui } from '#GameUtils/ports/Ui';

/** Milliseconds between two checks of the connection. */
const reconnectSpaceTime = 3000;
/** After this many checks without a connection, the client gives up. */
const reconnectNum = 10;

/** Scenes in which a lost connection isn't restored, because the player logs in there anyway. */
const startScenes = ['ViewWecome', 'ViewLogin'];

interface Connection {
  readonly exists: boolean;
  open(): void;
  giveUp(): void;
}

/**
 * Restores a lost connection. It ends only when a login on the new connection has succeeded. If that connection is lost before, another one
 * is opened.
 */
export class Reconnect {
  private timer: TimerHandle | null = null;
  /** The number of checks that have found no connection. */
  private curReconnectNum = 0;

  constructor(private readonly connection: Connection) {}

  get active(): boolean {
    return this.timer !== null;
  }

  start(): void {
    if (this.timer !== null) return;
    this.curReconnectNum = 0;
    this.timer = clock.every(reconnectSpaceTime, () => this.look());
    if (isPlaying()) Ui.showReconnectTip(true);
  }

  stop(): void {
    if (this.timer === null) return;
    clock.cancel(this.timer);
    this.timer = null;
    Ui.showReconnectTip(false);
  }

  private look(): void {
    // The network of a hidden device may sleep, and while a scene is loading, no connection is needed. Neither counts as a failed attempt.
    if (GlobalManager.isEnterBackGround || !isPlaying()) return;
    Ui.showReconnectTip(true);
    if (this.connection.exists) return;
    consoleLog('重连', ++this.curReconnectNum);
    if (this.curReconnectNum < reconnectNum) {
      this.connection.open();
    } else {
      this.stop();
      this.connection.giveUp();
    }
  }
}

function isPlaying(): boolean {
  const scene = Ui.scene();
  return scene !== '' && !startScenes.includes(scene);
}
