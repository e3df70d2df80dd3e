import { clock, type TimerHandle } from '#engine/time/Clock';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { Ui } from '#GameUtils/ports/Ui';

/** Milliseconds between two looks at the connection. */
const SPACE = 3000;
/** So many looks may find no connection; at the last one the client gives up. */
const LAST_LOOK = 10;

/** Scenes without a connection to restore: in them the player logs in anew. */
const startScenes = ['ViewWecome', 'ViewLogin'];

interface Connection {
  readonly exists: boolean;
  open(): void;
  giveUp(): void;
}

/** Restores a lost connection. It is at work until a login has succeeded on a new one, so one that breaks before that is replaced as well. */
export class Reconnect {
  private timer: TimerHandle | null = null;
  /** Looks that found no connection. */
  private found = 0;

  constructor(private readonly connection: Connection) {}

  get active(): boolean {
    return this.timer !== null;
  }

  start(): void {
    if (this.timer !== null) return;
    this.found = 0;
    this.timer = clock.every(SPACE, () => this.look());
    if (isPlaying()) Ui.showReconnectTip(true);
  }

  stop(): void {
    if (this.timer === null) return;
    clock.cancel(this.timer);
    this.timer = null;
    Ui.showReconnectTip(false);
  }

  private look(): void {
    // A hidden device's network may sleep, and a scene that is loading needs no connection: neither uses up a try.
    if (GlobalManager.isEnterBackGround || !isPlaying()) return;
    Ui.showReconnectTip(true);
    if (this.connection.exists) return;
    consoleLog('重连', ++this.found);
    if (this.found < LAST_LOOK) {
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
