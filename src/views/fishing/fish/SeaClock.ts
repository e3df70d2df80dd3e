import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** Milliseconds by which it may be wrong before it leaps to the right time. */
const leap = 1000;
/** How much faster or slower it runs than time itself to come right again. */
const catchUp = 0.1;

/**
 * The time that fish live by: the server's, so that everyone sees a fish in the same place. It stands while the sea is
 * frozen, and runs evenly where the server's own leaps a little with each answer.
 */
export class SeaClock {
  /** Milliseconds. */
  now = GlobalTimer.getServerTimer();
  /** How far it lies behind the server's clock because the sea stood still. */
  private frozen = 0;
  /** It stood still for all of the last frame. */
  isStill = false;
  private last = GlobalTimer.getClientTimer();

  /** The same for those that no frost stops. */
  get restless(): number {
    return this.now + this.frozen;
  }

  /** When something happened on this clock, by the server's. */
  at(moment: number): number {
    return moment - this.frozen;
  }

  /**
   * Once a frame. A frame that takes long counts in full, and so does the time in which the page slept. `frozenFor` tells
   * how much of the last so many milliseconds the sea stood still.
   */
  step(frozenFor: (last: number) => number): void {
    const device = GlobalTimer.getClientTimer();
    const last = Math.max(0, device - this.last);
    const frozen = frozenFor(last);
    const passed = last - frozen;
    this.last = device;
    this.frozen += frozen;
    this.isStill = passed === 0;
    if (this.isStill) return;
    const late = this.at(GlobalTimer.getServerTimer()) - this.now - passed;
    const most = passed * catchUp;
    this.now += passed + (Math.abs(late) > leap ? late : Math.max(-most, Math.min(late, most)));
  }
}
