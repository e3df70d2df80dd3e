import type { ActivityName } from '#rules/activities';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { ofAll } from '../../../ofAll';
import type { Player } from '../../../Player';

/** Coins in a second. Pages let their numbers grow as fast between two answers. */
const GROWS = 160;

/** Coins that all who take part in an activity can win a share of. They grow as long as it runs. */
export class SharedPool {
  /** What each player has won of it. A server that was started anew knows from them what is left. */
  private readonly won;
  private readonly wonByAll;

  constructor(
    private readonly name: ActivityName,
    private readonly begins: number,
    /** The part that is won at once. */
    private readonly share: number,
    /** What a chance at it is worth on average: the fuller the pool, the rarer it bursts. */
    private readonly worth: number,
  ) {
    this.won = keptFor(name, () => ({ coins: 0 }));
    this.wonByAll = ofAll((who) => this.won(who).coins);
  }

  coins({ clock, world }: Pick<Player, 'clock' | 'world'>, wonByAll: typeof this.wonByAll.afresh = this.wonByAll): number {
    const { start } = calendarOf(clock).latest(this.name) ?? { start: 0 };
    const passed = Math.max(0, Math.floor(clock.now() / 1000) - start);
    const won = wonByAll(world).reduce((sum, coins) => sum + coins, 0);
    return this.begins + GROWS * passed - won;
  }

  /** What the player wins of it with so many chances at once: mostly nothing. */
  draw(player: Player, chances = 1): number {
    // Two who win within a moment don't win the same coins.
    const prize = Math.floor(this.coins(player, this.wonByAll.afresh) * this.share);
    if (player.dice.random() * prize >= this.worth * chances) return 0;
    this.won(player).coins += prize;
    return prize;
  }
}
