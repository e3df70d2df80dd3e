import { GlobalTimer } from '../../../GameUtils/GlobalTimer';

/** Milliseconds by which it may be wrong before it leaps to the right time, as after the page slept. */
const leap = 1000;
/** How much faster or slower it runs than time itself to come right again. */
const catchUp = 0.1;
/** Its speed while the sea hesitates. */
const hesitation = 0.25;

/**
 * The time that fish live by: the server's, so that everyone sees a fish in the same place. It stands while the sea is
 * frozen, and runs smoothly where the server's own leaps a little with each answer.
 */
export class SeaClock {
  /** Milliseconds; only differences mean something. */
  now = GlobalTimer.getServerTimer();
  /** How far it lies behind the server's clock because the sea stood still. */
  private frozen = 0;
  private slow = 0;

  /** The same for those that no frost stops. */
  get restless(): number {
    return this.now + this.frozen;
  }

  /** Once a frame. */
  step(dt: number, isFrozen: boolean): void {
    const passed = dt * 1000;
    if (isFrozen) {
      this.frozen = GlobalTimer.getServerTimer() - this.now;
      return;
    }
    this.slow = Math.max(0, this.slow - dt);
    if (this.slow > 0) {
      this.now += passed * hesitation;
      return;
    }
    const late = GlobalTimer.getServerTimer() - this.frozen - this.now - passed;
    const most = passed * catchUp;
    this.now += passed + (Math.abs(late) > leap ? late : Math.max(-most, Math.min(late, most)));
  }

  /** After a time without steps. */
  catchUp(): void {
    this.now = GlobalTimer.getServerTimer() - this.frozen;
  }

  /** The sea hesitates for so many seconds. */
  slowDown(seconds: number): void {
    this.slow = seconds;
  }
}
