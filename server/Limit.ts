import type { World } from './World';

/** Lets something happen only so often in a while: guesses at a secret, messages to a phone, new accounts. Each key counts apart. */
export class Limit {
  private readonly counts = new WeakMap<World, Map<unknown, { count: number; until: number }>>();

  constructor(
    private readonly most: number,
    /** Milliseconds, from the first time on. */
    private readonly lasts: number,
  ) {}

  isReached(world: World, key: unknown): boolean {
    return (this.current(world).get(key)?.count ?? 0) >= this.most;
  }

  /** Counts one more. False when that is too many. */
  take(world: World, key: unknown): boolean {
    if (this.isReached(world, key)) return false;
    const counts = this.current(world);
    const mine = counts.get(key) ?? { count: 0, until: world.clock.now() + this.lasts };
    mine.count++;
    counts.set(key, mine);
    return true;
  }

  /** Begins anew. */
  forget(world: World, key: unknown): void {
    this.current(world).delete(key);
  }

  private current(world: World) {
    const counts = this.counts.get(world) ?? new Map();
    this.counts.set(world, counts);
    // The oldest come first.
    for (const [key, { until }] of counts) {
      if (until > world.clock.now()) break;
      counts.delete(key);
    }
    return counts;
  }
}
