import { clock, type TimerHandle } from '#engine/time/Clock';
import { LNotificationCenter } from './LNotificationCenter';
import { NotifyKey } from './NotifyKey';

/** Milliseconds after midnight at which the client announces the new day. The server has changed the day by then. */
const afterMidnight = 3000;
/** In seconds. No moment is earlier than this, and nothing lasts longer. */
const firstMoment = 1e9;

/**
 * The server's time. It is the device's time, corrected by the difference that the server's last answer has shown. Times are in
 * milliseconds since 1970.
 */
export class GlobalTimer {
  /** The time in the server's last answer; 0 before the first one. */
  static serverTimer = 0;
  static offsetTimer = 0;
  /** By how many milliseconds the server's local time is ahead of the device's. It is 0 if the server doesn't tell its time zone. */
  private static zoneAhead = 0;
  private static dayChange: TimerHandle | null = null;
  /** The midnight that will be announced next. */
  private static dayEnds = Infinity;

  static onUpdateServerTimer({ ServerTime, ClientTime, Zone }: { ServerTime?: number; ClientTime?: number; Zone?: number }): void {
    if (!ServerTime) return;
    const aheadOn = (date: number) => (Zone === undefined ? 0 : (Zone + new Date(date).getTimezoneOffset()) * 60_000);
    // Where the server is, it may already be tomorrow, when the device's clocks go forward.
    this.zoneAhead = aheadOn(ServerTime + aheadOn(ServerTime));
    // The server has read its clock after the request was sent and before now. That gives a range for the difference. If the old difference
    // lies in it, it is kept, because a late answer, for example on a busy phone, would make it less exact.
    const least = ServerTime - clock.now();
    const most = ServerTime - (ClientTime || clock.now());
    const isRight = this.serverTimer > 0 && this.offsetTimer >= least && this.offsetTimer <= most;
    if (!isRight) this.offsetTimer = least;
    this.serverTimer = ServerTime;
    this.awaitDayChange();
  }

  /**
   * Called when the player sees the game again. If the device's time has jumped, it has slept, or its clock was set: only the server's next
   * answer tells. Until then, the server's time doesn't jump, because the sea would be empty.
   */
  static awake(): void {
    this.offsetTimer -= clock.catchUp();
  }

  static getServerTimer(): number {
    return clock.now() + this.offsetTimer;
  }

  /** The server's time in whole seconds. */
  static getServerTimeM(): number {
    return Math.floor(this.getServerTimer() / 1000);
  }

  /** The moment at which something ends, in seconds. Some servers send this moment, others how many seconds are left until then. */
  static endOf(seconds: number): number {
    return seconds < firstMoment ? this.getServerTimeM() + seconds : seconds;
  }

  /** A moment, by default now, as a date whose local day and hour are those of the server's time zone. */
  static dateAt(ms = this.getServerTimer()): Date {
    return new Date(ms + this.zoneAhead);
  }

  /** The moment of such a date. */
  static momentOf(date: Date | number): number {
    return Number(date) - this.zoneAhead;
  }

  /** The current day as a text. Used to remember that something was done today. */
  static today(): string {
    return this.dateAt().toDateString();
  }

  /** The end of the day. */
  static getMidnight(): number {
    return this.momentOf(this.dateAt().setHours(24, 0, 0, 0));
  }

  static getClientTimer(): number {
    return clock.now();
  }

  /** The milliseconds since a moment on the server's clock. */
  static getFishDur(ms: number): number {
    return this.getServerTimer() - ms;
  }

  /**
   * Announces the new day once; the server's next answer starts the timer again. If a phone sleeps over midnight, the announcement comes
   * late.
   */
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
