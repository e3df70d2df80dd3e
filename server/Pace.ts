/** For how many milliseconds a slow connection may hold back what somebody does. Then it comes all at once. */
const HESITATION = 30_000;

/** Lets somebody do something only so often on average. */
export class Pace {
  /** For each key, the moment at which its latest deed would have been done at the fastest pace. */
  private readonly done = new WeakMap<object, number>();

  constructor(
    /** The least milliseconds between two deeds, on average. */
    private readonly every: number,
  ) {}

  /** Counts one more deed, or returns false if there were too many. */
  keeps(key: object, now: number): boolean {
    const until = Math.max(this.done.get(key) ?? 0, now - HESITATION) + this.every;
    if (until > now) return false;
    this.done.set(key, until);
    return true;
  }
}
