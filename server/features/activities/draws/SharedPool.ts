import type { ActivityName } from '../../../../src/data/activities';
import type { Clock } from '../../../Clock';
import type { Player } from '../../../Player';
import { calendarOf } from '../calendar';

/** Coins in a second. Pages let their numbers grow as fast between two answers. */
const GROWS = 160;

/** Coins that all who take part in an activity can win a share of. They grow as long as it runs. */
export class SharedPool {
  private readonly taken = new WeakMap<Clock, { since: number; coins: number }>();

  constructor(
    private readonly name: ActivityName,
    private readonly begins: number,
    /** The part that is won at once. */
    private readonly share: number,
    /** What a chance at it is worth on average: the fuller the pool, the rarer it bursts. */
    private readonly worth: number,
  ) {}

  coins(clock: Clock): number {
    const { start } = calendarOf(clock).latest(this.name) ?? { start: 0 };
    const passed = Math.max(0, Math.floor(clock.now() / 1000) - start);
    return this.begins + GROWS * passed - this.takenOf(clock).coins;
  }

  /** What the player wins of it with so many chances at once: mostly nothing. */
  draw({ clock, dice }: Player, chances = 1): number {
    const prize = Math.floor(this.coins(clock) * this.share);
    if (dice.random() * prize >= this.worth * chances) return 0;
    this.takenOf(clock).coins += prize;
    return prize;
  }

  private takenOf(clock: Clock) {
    const { start: since } = calendarOf(clock).latest(this.name) ?? { start: 0 };
    const mine = this.taken.get(clock);
    if (mine?.since === since) return mine;
    const empty = { since, coins: 0 };
    this.taken.set(clock, empty);
    return empty;
  }
}
