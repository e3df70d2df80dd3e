/** The length of a step in milliseconds. Some movements advance by a fixed distance per step, so faster screens must not run more steps. */
const step = 1000 / 60;
/** Frames are never perfectly regular, so a frame may come this many milliseconds too early. */
const early = 3;

/** Decides in which frames of the screen the game makes a step: sixty times a second, or in every frame of a slower screen. */
export class Pace {
  /** The time at which the next step should happen. */
  private due = 0;
  private before = 0;

  /** Whether the game makes a step in the frame that begins at this time (in milliseconds). */
  takes(time: number): boolean {
    // If the screen has about sixty frames a second, its rhythm is used. Otherwise a frame would be skipped now and then.
    const slow = time - this.before > step * 0.97;
    this.before = time;
    if (time < this.due - early) return false;
    this.due = Math.max(time, this.due + step);
    if (slow) this.due = Math.min(this.due, time + step);
    return true;
  }
}
