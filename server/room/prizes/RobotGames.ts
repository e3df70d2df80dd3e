import { AutoDefine } from '#rules/room/AutoDefine';
import { FishRole } from '#rules/room/FishRole';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** For how many milliseconds a robot turns over cards, or fans a furnace. */
const lengths: { readonly [Death in FishRole]?: number } = { [FishRole.JokerFish]: 14_000, [FishRole.ElixirFurnace]: 12_000 };

/** Games whose end only the player's client knows, and tells the table. For robots the server does it. */
export class RobotGames {
  /** The robots that are playing, and until when. */
  private readonly games = new Map<Seat, number>();

  constructor(private readonly table: TableForParts) {}

  begin(seat: Seat, death: FishRole): void {
    const length = lengths[death];
    if (seat.isRobot && length) this.games.set(seat, this.table.clock.now() + length);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, until] of this.games) if (until <= now) this.end(seat);
  }

  end(seat: Seat): void {
    if (this.games.delete(seat)) this.table.tell('RedundantResp', { Type: AutoDefine.flipFish, ChairID: seat.chair });
  }
}
