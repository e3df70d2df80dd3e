/** For how many milliseconds a connection may hang. Then everything that the player has done meanwhile arrives at once, and is still accepted. */
const HANGS = 30_000;

/** Limits how often something may happen on average, such as a cannon's shots. `Limit` counts within a fixed time instead. */
export class Pace {
  /** For each key, the moment up to which its time is used up. */
  private readonly used = new WeakMap<object, number>();

  constructor(
    /** The least milliseconds from one time to the next, on average. */
    private readonly every: number,
  ) {}

  /** Counts one more, or returns false if the key is too fast. */
  keeps(key: object, now: number): boolean {
    const until = Math.max(this.used.get(key) ?? 0, now - HANGS) + this.every;
    if (until > now) return false;
    this.used.set(key, until);
    return true;
  }
}
