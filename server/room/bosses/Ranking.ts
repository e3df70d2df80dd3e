import { ItemId } from '#rules/ItemId';
import { award } from '../../accounts/award';
import type { WorldBoss } from '../balance/tables';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { hourOf } from './hours';
import { dayOfHunts, type Hunt, keepHunt, lastPrizes, prizesFor, settle } from './hunts';
import { tortoiseBonus } from './tortoisePacks';

/** How much harm everybody at the table has done to a world boss. */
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
  }

  /** Gives the prizes, and answers who has got what: the best first. Who has left gets none. */
  settle() {
    const { boss, at, table, last } = this;
    const players = [...this.harm]
      .filter(([seat]) => !seat.isRobot && table.seats.get(seat.chair) === seat)
      .map(([seat, price]) => {
        const { account } = seat;
        const bonus = boss.guards ? tortoiseBonus({ account, clock: table.clock }) : 0;
        const harm = Math.round(price * (1 + bonus / 100));
        const part = last?.seat === seat ? last.price / table.room.MaxCannon : 0;
        const hunt: Hunt = { boss: boss.boss, at, harm, ...(bonus && { bonus }), ...(part > 0 && { last: lastPrizes(boss, part) }) };
        return { seat, account, hunt };
      });
    const { ranks, List, last: Last } = settle(boss, at, players);
    const own = new Map(
      players.map(({ seat, account, hunt }) => {
        const rank = ranks.get(account);
        const Info = [...prizesFor(boss, (rank?.ID ?? 1) - 1), ...(hunt.last ?? [])];
        award(account, Info);
        // The sea takes it back little by little: whoever hunts well wins no more than others in the long run.
        for (const { ID, Counts } of Info) if (ID === ItemId.Gold) seat.luck.owed -= Counts;
        keepHunt(account, hunt);
        const { best } = dayOfHunts({ account, clock: table.clock });
        best[boss.boss] = Math.max(best[boss.boss] ?? 0, hunt.harm);
        return [seat, { ...rank, Award: { Info } }];
      }),
    );
    return { own, List, Last };
  }
}
