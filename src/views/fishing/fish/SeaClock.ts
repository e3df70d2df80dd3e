import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** If the sea's clock is wrong by more than these milliseconds, it jumps to the right time. */
const leap = 1000;
/** If it is wrong by less, it runs faster or slower by this part until it is right. */
const catchUp = 0.1;

/**
 * The clock that fish live by. It follows the server's clock, so that all players see a fish in the same place. It stops while the sea is
 * frozen. The server's time jumps a little with each answer, but this clock runs evenly.
 */
export class SeaClock {
  /** The current time in milliseconds. */
  now = GlobalTimer.getServerTimer();
  /** The milliseconds for which the sea was frozen so far. The clock is behind the server's by as many. */
  private frozen = 0;
  /** Whether the sea was frozen for the whole last frame. */
  isStill = false;
  private last = GlobalTimer.getClientTimer();

  /** The current time for fish that frost doesn't stop. */
  get restless(): number {
    return this.now + this.frozen;
  }

  /** Converts a moment of the server's clock into this clock's time. */
  at(moment: number): number {
    return moment - this.frozen;
  }

  /**
   * Called once a frame. Long frames count in full, and so does the time for which the device slept. `frozenFor` returns for how many of
   * the last milliseconds the sea was frozen.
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
