import { clock, type TimerHandle } from '#engine/time/Clock';
import { LNotificationCenter } from './LNotificationCenter';
import { NotifyKey } from './NotifyKey';

/** How long after midnight the client learns of the new day, in milliseconds: the server has turned it by then. */
const afterMidnight = 3000;

/** The server's clock: the device's own with what it was off at the server's last answer. Times are in milliseconds since 1970. */
export class GlobalTimer {
  /** The server's last answer; 0 before the first. */
  static serverTimer = 0;
  static offsetTimer = 0;
  private static dayChange: TimerHandle | null = null;
  /** The midnight that the next notice tells of. */
  private static dayEnds = Infinity;

  static onUpdateServerTimer({ ServerTime, ClientTime }: { ServerTime?: number; ClientTime?: number }): void {
    if (!ServerTime) return;
    // The server said it after it was asked and before now. An answer that came late, as to a busy phone, corrects nothing that it allows.
    const least = ServerTime - clock.now();
    const most = ServerTime - (ClientTime ?? clock.now());
    const isRight = this.serverTimer > 0 && this.offsetTimer >= least && this.offsetTimer <= most;
    if (!isRight) this.offsetTimer = least;
    this.serverTimer = ServerTime;
    this.awaitDayChange();
  }

  static getServerTimer(): number {
    return clock.now() + this.offsetTimer;
  }

  /** In whole seconds. */
  static getServerTimeM(): number {
    return Math.floor(this.getServerTimer() / 1000);
  }

  /** Names the day at the device's place, for marks that last until it ends. */
  static today(): string {
    return new Date(this.getServerTimer()).toDateString();
  }

  /** When the day ends, at the device's place. */
  static getMidnight(): number {
    return new Date(this.getServerTimer()).setHours(24, 0, 0, 0);
  }

  static getClientTimer(): number {
    return clock.now();
  }

  /** Time since a moment on the server's clock. */
  static getFishDur(ms: number): number {
    return this.getServerTimer() - ms;
  }

  /** The notice comes once; the server's next answer arms it again. A phone that slept over midnight hears it late. */
  private static awaitDayChange(): void {
    if (this.dayChange !== null) clock.cancel(this.dayChange);
    this.dayEnds = Math.min(this.dayEnds, this.getMidnight());
    this.dayChange = clock.after(Math.max(0, this.dayEnds + afterMidnight - this.getServerTimer()), () => {
      this.dayChange = null;
      this.dayEnds = Infinity;
      LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
    });
  }
}
