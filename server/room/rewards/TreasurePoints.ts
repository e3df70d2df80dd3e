import { SpecialPoints } from '#rules/room/SpecialGame';
import type { Dice } from '../Dice';
import type { Games } from '../games/Games';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { scorePoints, type TreasureEvent } from './bestPoints';

/** Points for each of what a wheel's multiple comes to. */
const POINTS = [2, 9] as const;
/** Milliseconds until the wheel has told what it has won. */
const LATER = 20_000;

const told = { MammonScore: SpecialPoints.Wealth, DragonScore: SpecialPoints.Beast } as const;

/** Points that wheels bring on top. They are the player's at once, and told when the wheel has stopped for everybody. */
export class TreasurePoints {
  private waiting: { seat: Seat; at: number; GameType: number; GameIntegral: number; GameScore: number }[] = [];

  constructor(
    private readonly table: TableForParts & { readonly games: Games },
    private readonly dice: Dice,
  ) {}

  /** Answers how many. The dragon girl tells hers herself. */
  win(seat: Seat, event: TreasureEvent, times: number, won: number): number {
    const { clock } = this.table;
    const GameIntegral = Math.round(times * this.dice.between(POINTS));
    scorePoints({ account: seat.account, clock }, event, GameIntegral);
    if (event !== 'DrakanScore') this.waiting.push({ seat, at: clock.now() + LATER, GameType: told[event], GameIntegral, GameScore: won });
    return GameIntegral;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    // Another game of that seat's would end with it.
    const isDue = ({ seat, at }: (typeof this.waiting)[number]) => at <= now && this.table.games.typeAt(seat) === 0;
    const due = this.waiting.filter(isDue);
    if (due.length === 0) return;
    this.waiting = this.waiting.filter((one) => !due.includes(one));
    for (const { seat, GameType, GameIntegral, GameScore } of due) {
      if (this.table.seats.get(seat.chair) !== seat) continue;
      this.table.tell('SpecialGameRespX', { ChairID: seat.chair, GameType, GameIntegral, GameScore });
      this.table.tell('SpecialGameRespX', { ChairID: seat.chair, GameType, GameOver: 1 });
    }
  }
}
