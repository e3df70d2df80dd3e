import { AutoDefine } from '#rules/room/AutoDefine';
import { FishRole } from '#rules/room/FishRole';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { elixirs } from './prizes';

/** For how many milliseconds a robot turns over cards, or fans a furnace. */
const lengths: { readonly [Death in FishRole]?: number } = { [FishRole.JokerFish]: 14_000, [FishRole.ElixirFurnace]: 12_000 };

interface Game {
  /** What all elixirs of a furnace are worth. 0 for other games. */
  readonly brewed: number;
  readonly until: number;
}

/** Games whose end only the player's client knows, and tells the table. For robots the server does it. */
export class ClientGames {
  private readonly games = new Map<Seat, Game>();

  constructor(private readonly table: TableForParts) {}

  begin(seat: Seat, death: FishRole, won: number): void {
    const length = lengths[death];
    if (!length) return;
    const until = seat.isRobot ? this.table.clock.now() + length : Infinity;
    this.games.set(seat, { brewed: death === FishRole.ElixirFurnace ? won : 0, until });
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, { until }] of this.games) if (until <= now) this.end(seat);
  }

  /** Called when a client has told the end of its player's game, too. */
  end(seat: Seat): void {
    const game = this.games.get(seat);
    if (!game) return;
    this.games.delete(seat);
    const { chair: ChairID, isRobot } = seat;
    const { brewed: TotalWinScore } = game;
    if (TotalWinScore) this.table.tell('AlchemyGainAwardReq', { ChairID, CurOpCnt: elixirs, OpMaxCnt: elixirs, TotalWinScore });
    else if (isRobot) this.table.tell('RedundantResp', { Type: AutoDefine.flipFish, ChairID });
  }
}
