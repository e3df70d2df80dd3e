/** Sums of steps of 1/60 second are slightly less than a whole second; this much may be missing. */
const tolerance = 1e-6;

/** Moves through a length of time, once or in a loop. It stops at every mark on the way, even if a step is long. */
export class Playhead {
  /** What `run` returns if nothing happened, and at the end of each pass. Any other result is the number of the mark that was reached. */
  static readonly nothing = -1;
  static readonly end = -2;

  time = 0;
  /** The part of the last step that is still to be run, in seconds. */
  rest = 0;
  private next = 0;

  constructor(
    readonly duration: number,
    readonly loop: boolean,
    /** Moments in ascending order. A mark after the end counts as the end. */
    private readonly marks: ArrayLike<number>,
  ) {}

  /** Moves on by `dt`, or only to the next mark or the end. */
  run(dt: number): number {
    const mark = this.next < this.marks.length;
    const goal = mark ? Math.min(this.marks[this.next] as number, this.duration) : this.duration;
    const way = Math.max(0, goal - this.time);
    if (way > dt + tolerance) {
      this.time += dt;
      this.rest = 0;
      return Playhead.nothing;
    }
    this.rest = Math.max(0, dt - way);
    this.time = goal;
    if (mark) return this.next++;
    if (this.loop) {
      this.time = 0;
      this.next = 0;
    }
    return Playhead.end;
  }
}
