/** Steps of a sixtieth of a second add up to a little less than a second. */
const tolerance = 1e-6;

/** Runs through a piece of time, once or over and over, and stops at every mark on the way, however long the step. */
export class Playhead {
  /** What `run` returns when nothing happened, and at the end of each pass. Anything else is a mark's number. */
  static readonly nothing = -1;
  static readonly end = -2;

  time = 0;
  /** What the last run left of its step. */
  rest = 0;
  private next = 0;

  constructor(
    readonly duration: number,
    readonly loop: boolean,
    /** Moments in ascending order; one after the end counts as the end. */
    private readonly marks: ArrayLike<number>,
  ) {}

  /** Goes on by `dt`, or until something happens. */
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
