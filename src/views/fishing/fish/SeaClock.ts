import { GlobalTimer } from '../../../GameUtils/GlobalTimer';

/** Milliseconds beyond which the clock is set: the page slept, and nobody saw the fish. */
const asleep = 500;
/** The part of a smaller difference that is made up for in a step. */
const drift = 0.04;
/** Its speed while the sea hesitates. */
const hesitation = 0.25;

/** The sea's clock: the server's, but it runs evenly, so that no fish jumps when the server is heard again. */
export class SeaClock {
  /** Milliseconds since 1970. */
  now = 0;
  /** For how much of that time fish stood frozen. */
  frozen = 0;
  private slow = 0;

  /** The sea hesitates for so many seconds, and then catches up. */
  slowDown(seconds: number): void {
    this.slow = seconds;
  }

  advance(dt: number, isFrozen: boolean): void {
    const isSlow = this.slow > 0;
    this.slow -= dt;
    const server = GlobalTimer.getServerTimer();
    const next = this.now + dt * 1000 * (isSlow ? hesitation : 1);
    const late = server - next;
    const now = Math.abs(late) > asleep ? server : next + (isSlow ? 0 : late * drift);
    if (isFrozen && this.now > 0) this.frozen += now - this.now;
    this.now = now;
  }
}
