import type { ActivityName } from '#rules/activities';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { ofAll } from '../../../ofAll';
import type { Player } from '../../../Player';

/** How many coins are added each second. Pages let their numbers grow as fast between two answers. */
const GROWS = 160;

/** Coins of which everybody who takes part in an activity can win a share. They grow as long as it runs. */
export class SharedPool {
  /** How much each player has won. After a restart, the server computes from this how much is left. */
  private readonly won;
  private readonly wonByAll;

  constructor(
    private readonly name: ActivityName,
    private readonly begins: number,
    /** Which part of the coins is won at once. */
    private readonly share: number,
    /** What a chance is worth on average. So the fuller the pool is, the more rarely it is won. */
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

  /** Draws what the player wins with so many chances, mostly nothing. */
  draw(player: Player, chances = 1): number {
    // The pool is counted afresh, so that two players who win at almost the same moment don't win the same coins.
    const prize = Math.floor(this.coins(player, this.wonByAll.afresh) * this.share);
    if (player.dice.random() * prize >= this.worth * chances) return 0;
    this.won(player).coins += prize;
    return prize;
  }
}
