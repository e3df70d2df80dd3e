import type { World } from './World';

/** Limits how often something may happen within a time, such as guesses at a secret, messages to a phone or new accounts. Each key is counted separately. */
export class Limit {
  private readonly counts = new WeakMap<World, Map<unknown, { count: number; until: number }>>();

  constructor(
    private readonly most: number,
    /** The time in milliseconds. It begins with the first count. */
    private readonly lasts: number,
  ) {}

  isReached(world: World, key: unknown): boolean {
    return (this.current(world).get(key)?.count ?? 0) >= this.most;
  }

  /** Counts one more, or returns false if the limit is reached. */
  take(world: World, key: unknown): boolean {
    if (this.isReached(world, key)) return false;
    const counts = this.current(world);
    const mine = counts.get(key) ?? { count: 0, until: world.clock.now() + this.lasts };
    mine.count++;
    counts.set(key, mine);
    return true;
  }

  /** Takes back so many of the counts. */
  giveBack(world: World, key: unknown, times: number): void {
    const mine = this.current(world).get(key);
    if (mine) mine.count -= times;
  }

  /** Starts to count anew. */
  forget(world: World, key: unknown): void {
    this.current(world).delete(key);
  }

  private current(world: World) {
    const counts = this.counts.get(world) ?? new Map();
    this.counts.set(world, counts);
    // The oldest entries come first.
    for (const [key, { until }] of counts) {
      if (until > world.clock.now()) break;
      counts.delete(key);
    }
    return counts;
  }
}
