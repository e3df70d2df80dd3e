import { ItemId } from '#rules/ItemId';
import { award } from '../../accounts/award';
import type { WorldBoss } from '../balance/tables';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { hourOf } from './hours';
import { dayOfHunts, type Hunt, keepHunt, lastPrizes, prizesFor, settle } from './hunts';
import { tortoiseBonus } from './tortoisePacks';

/** How much harm each player at the table has done to a world boss, and the prizes for it. */
export class Ranking {
  readonly harm = new Map<Seat, number>();
  private last?: { seat: Seat; price: number };
  private readonly at: number;

  constructor(
    private readonly table: TableForParts,
    private readonly boss: WorldBoss,
  ) {
    this.at = hourOf(boss, table.clock);
  }

  add(seat: Seat, price: number): void {
    this.harm.set(seat, (this.harm.get(seat) ?? 0) + price);
    this.last = { seat, price };
    if (seat.isRobot) return;
    // The day's chests are also for players who leave early, and for visits in which the boss escapes.
    const { best } = dayOfHunts({ account: seat.account, clock: this.table.clock });
    best[this.boss.boss] = Math.max(best[this.boss.boss] ?? 0, this.harmOf(seat).harm);
  }

  /** Gives the prizes, and returns the places, the best first. Players who have left get none. */
  settle() {
    const { boss, at, table, last } = this;
    const players = [...this.harm.keys()]
      .filter((seat) => !seat.isRobot && table.seats.get(seat.chair) === seat)
      .map((seat) => {
        const part = last?.seat === seat ? last.price / table.room.MaxCannon : 0;
        const hunt: Hunt = { boss: boss.boss, at, ...this.harmOf(seat), ...(part > 0 && { last: lastPrizes(boss, part) }) };
        return { seat, account: seat.account, hunt };
      });
    const { ranks, List, last: Last } = settle(boss, at, players);
    const own = new Map(
      players.map(({ seat, account, hunt }) => {
        const rank = ranks.get(account);
        const Info = [...prizesFor(boss, (rank?.ID ?? 1) - 1), ...(hunt.last ?? [])];
        award(account, Info);
        // The sea takes the gold back little by little, so that good hunters win no more than others in the long run.
        for (const { ID, Counts } of Info) if (ID === ItemId.Gold) seat.luck.owed -= Counts;
        keepHunt(account, hunt);
        return [seat, { ...rank, Award: { Info } }];
      }),
    );
    return { own, List, Last };
  }

  /** The harm of a seat, including the bonus from packs that the player has bought against this boss. */
  private harmOf(seat: Seat): Pick<Hunt, 'harm' | 'bonus'> {
    const bonus = this.boss.guards ? tortoiseBonus({ account: seat.account, clock: this.table.clock }) : 0;
    return { harm: Math.round((this.harm.get(seat) ?? 0) * (1 + bonus / 100)), ...(bonus && { bonus }) };
  }
}
