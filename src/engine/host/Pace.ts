/** Milliseconds of a step: some motions advance by steps, so faster screens must not run more of them. */
const step = 1000 / 60;
/** A frame that comes this much too early still counts: frames are never quite even. */
const early = 3;

/** Chooses the frames of the screen that the game makes a step in: sixty a second, or all of a slower screen. */
export class Pace {
  /** When the next step should be. */
  private due = 0;
  private before = 0;

  /** Whether a frame that begins at this time, in milliseconds, is one of them. */
  takes(time: number): boolean {
    // A screen of about sixty frames a second sets the rhythm itself, or one frame would be left out now and then.
    const slow = time - this.before > step * 0.97;
    this.before = time;
    if (time < this.due - early) return false;
    this.due = Math.max(time, this.due + step);
    if (slow) this.due = Math.min(this.due, time + step);
    return true;
  }
}
