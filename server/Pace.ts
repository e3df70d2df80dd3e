import { limits } from './limits';

/**
 * Limits how often something may happen on average, such as a cannon's shots. After a connection hung, everything that the player has done
 * meanwhile arrives at once, and is still accepted. For a number within a fixed time there is `Limit`.
 */
export class Pace {
  /** For each key, the moment up to which it has used up its time. */
  private readonly used = new WeakMap<object, number>();

  constructor(
    /** The least milliseconds from one time to the next, on average. */
    private readonly every: number,
  ) {}

  /** Counts one more, or returns false if there were too many. */
  keeps(key: object, now: number): boolean {
    const until = Math.max(this.used.get(key) ?? 0, now - limits.silence * 1000) + this.every;
    if (until > now) return false;
    this.used.set(key, until);
    return true;
  }
}
