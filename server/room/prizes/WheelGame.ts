import { AutoDefine } from '#rules/room/AutoDefine';
import { girlsRooms, isAmong } from '#rules/rooms';
import { type Award, award } from '../../accounts/award';
import { Debt } from '../../accounts/Debt';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** Milliseconds after which a robot's wheel stops, and after which a player's wheel turns by itself. */
const ROBOT = 15_000;
const PLAYER = 60_000;

/** What one treasure is worth on the path where players spend it, in bullets. */
const TREASURE = 8;

/** A wheel that waits to be turned. */
export interface Turn {
  readonly kind: number;
  readonly price: number;
  /** How many coins it should bring. */
  readonly worth: number;
  readonly until: number;
  readonly debts: readonly Debt[];
}

/** Wheels that fish bring to their catchers. Each turns and pays once: when its player asks, or by itself. */
export abstract class WheelGame {
  protected readonly turns = new Map<Seat, Turn>();

  constructor(
    protected readonly table: TableForParts,
    protected readonly dice: Dice,
    /** What every wheel brings in addition to the gold. */
    private readonly treasures: readonly Award[] = [],
  ) {}

  /** Whether the seat can play for a catch now. If not, the catch is paid at once. */
  takes(seat: Seat): boolean {
    return isAmong(girlsRooms, this.table.room) && !this.turns.has(seat);
  }

  offer(seat: Seat, worth: number, kind: number, price: number): void {
    const until = this.table.clock.now() + (seat.isRobot ? ROBOT : PLAYER);
    const debts = [seat.owe(worth), ...this.treasures.map(({ ID, Counts }) => new Debt(seat.account, ID, Counts))];
    this.turns.set(seat, { kind, price, worth, until, debts });
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, { until }] of this.turns) if (until <= now) this.end(seat);
  }

  /** Stops and pays the seat's wheel, if there is one: its player has turned it, or has no more time to. */
  end(seat: Seat): void {
    const turn = this.turns.get(seat);
    if (!turn) return;
    this.turns.delete(seat);
    this.stop(seat, turn);
  }

  protected abstract stop(seat: Seat, turn: Turn): void;

  /** Draws one of the two slots whose multiples are next to the wanted one. On average they pay exactly that. */
  protected slotFor(rates: readonly number[], wanted: number): { rate: number; slot: number } {
    const slots = rates.flatMap((rate, i) => (rate > 0 ? [{ rate, slot: i + 1 }] : [])).sort((one, other) => one.rate - other.rate);
    const below = slots.findLast(({ rate }) => rate <= wanted) ?? slots[0];
    const above = slots.find(({ rate }) => rate > wanted) ?? below;
    const part = below && above && above !== below ? (wanted - below.rate) / (above.rate - below.rate) : 0;
    return (this.dice.random() < part ? above : below) ?? { rate: 0, slot: 1 };
  }

  /** Pays a wheel. `times` is the whole multiple that it has reached. */
  protected pay(seat: Seat, { kind, price, worth, debts }: Turn, won: number, times: number, treasures: readonly Award[] = []): void {
    const { news, room, clock } = this.table;
    // A player's client tells the others itself, when the wheel has stopped.
    seat.purse.earn(won, seat.isRobot);
    award(seat.account, treasures);
    for (const debt of debts) debt.end();
    news.caught(seat, kind, Math.round(times), won, room.Level, clock.now());
    this.table.tellDeed(seat, { what: 'playGame', room, game: 'wheels', gold: won });
    // The sea remembers how much more or less than the fish's worth the wheel has paid.
    seat.luck.owed += worth - won - treasures.length * TREASURE * price;
    if (seat.isRobot) this.table.tell('RedundantResp', { Type: AutoDefine.AwardPool, SubType: won, ChairID: seat.chair });
  }
}
