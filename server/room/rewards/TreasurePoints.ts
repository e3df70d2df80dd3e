import { SpecialPoints } from '#rules/room/SpecialGame';
import type { Dice } from '../Dice';
import type { Games } from '../games/Games';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { scorePoints, type TreasureEvent } from './bestPoints';

/** The least and the most points for each unit of a wheel's multiple. */
const POINTS = [2, 9] as const;
/** Milliseconds until a wheel has shown its win. */
const LATER = 20_000;

const told = { MammonScore: SpecialPoints.Wealth, DragonScore: SpecialPoints.Beast } as const;

/**
 * Points that wheels bring in addition to gold. The player gets them at once, but the table is told only when the wheel has stopped on
 * every screen.
 */
export class TreasurePoints {
  private waiting: { seat: Seat; at: number; GameType: number; GameIntegral: number; GameScore: number }[] = [];

  constructor(
    private readonly table: TableForParts & { readonly games: Games },
    private readonly dice: Dice,
  ) {}

  /** Gives a player the points for a wheel, and returns how many. The dragon girl's are announced by her own wheel. */
  win(seat: Seat, event: TreasureEvent, times: number, won: number): number {
    const { clock } = this.table;
    const GameIntegral = Math.round(times * this.dice.between(POINTS));
    scorePoints({ account: seat.account, clock }, event, GameIntegral);
    if (event !== 'DrakanScore') this.waiting.push({ seat, at: clock.now() + LATER, GameType: told[event], GameIntegral, GameScore: won });
    return GameIntegral;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    // These messages would end another game of that seat on the screens, so they wait until it is over.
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
