import { GreatFish } from '../../../proto/GreatFish';
import { ItemId } from '../../../proto/ItemId';
import type { Draft, RequestOf, ResponseOf } from '../../../proto/messages';
import { girlsRooms, isAmong } from '../../../proto/rooms';
import { AutoDefine } from '../../../src/data/room/AutoDefine';
import { award } from '../../accounts/award';
import { Debt } from '../../accounts/Debt';
import type { Dice } from '../Dice';
import { bestPoints } from '../rewards/bestPoints';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';

/** Two slots of the first wheel have no multiple: they lead on to the others. */
const gate = 0;
/** By the kind that brings each wheel: the multiples of its slots. */
const wheels: ReadonlyMap<number, readonly number[]> = new Map([
  [GreatFish.DragonGirl, [100, 250, gate, 150, 600, 200, gate, 400]],
  [GreatFish.GiantOctopus, [100, 300, 150, 500, 120, 250, 180, 400]],
  [GreatFish.TempleTurtle, [120, 250, 180, 400, 100, 300, 150, 500]],
]);
const first = 54;

/** Who turns her wheel gets one for the treasure path; so do the gifts of others. */
const [horn, ingot, necklace] = [ItemId.BeastHorn, ItemId.Ingot, ItemId.Necklace];
/** What the lamps may add to the multiple, and how often each event comes. The first also brings points. */
const events: readonly { event: number; times: number; often: number; gift?: number }[] = [
  { event: 1, times: 1, often: 4 },
  { event: 2, times: 1.2, often: 2, gift: ingot },
  { event: 3, times: 2, often: 2 },
  { event: 5, times: 1.5, often: 2, gift: horn },
];
const pointsEvent = 1;
/** Points for each of the wheel's multiple. */
const points = [2, 9] as const;

/** Milliseconds that a robot turns, and after which a player's wheel turns by itself. */
const ROBOT = 15_000;
const PLAYER = 60_000;

interface Turn {
  kind: number;
  price: number;
  /** Coins that it should bring. */
  worth: number;
  until: number;
  debts: readonly Debt[];
}

/** The wheels that the dragon girl brings to whoever has caught her. Each turns and pays once: when its player asks, or by itself. */
export class GirlsWheels {
  private readonly turns = new Map<Seat, Turn>();

  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
  ) {}

  takes(seat: Seat): boolean {
    return isAmong(girlsRooms, this.table.room) && !this.turns.has(seat);
  }

  offer(seat: Seat, worth: number, kind: number, price: number): void {
    const until = this.table.clock.now() + (seat.isRobot ? ROBOT : PLAYER);
    const debts = [seat.owe(worth), new Debt(seat.account, necklace, 1)];
    this.turns.set(seat, { kind, price, worth, until, debts });
  }

  show(seat: Seat): void {
    const [Drakan1, Drakan2, Drakan3] = [...wheels.values()].map((rates) => ({ DrakanCfg: rates.map((Rate) => ({ Rate })) }));
    seat.send('DrakanConfig', { Drakan1, Drakan2, Drakan3 });
  }

  /** The player turns the first wheel. */
  turn(seat: Seat): void {
    if (this.turns.get(seat)?.kind === first) this.end(seat);
  }

  /** The player turns one of the others. */
  turnSuper(seat: Seat, { KindID }: RequestOf<'DrakanSuperReq'>): void {
    if (KindID !== first && this.turns.get(seat)?.kind === KindID) this.end(seat);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, { until }] of this.turns) if (until <= now) this.end(seat);
  }

  /** The seat's wheel, if it has one, stops and pays: its player has turned it, or won't any more. */
  end(seat: Seat): void {
    const turn = this.turns.get(seat);
    if (!turn) return;
    this.turns.delete(seat);
    const { slot, rate, event, times, gift } = this.draw(turn);
    const won = Math.round(rate * times * turn.price);
    const treasures = [necklace, ...(gift ? [gift] : [])].map((ID) => ({ ID, Counts: 1 }));
    // A player's client tells the others itself, once the wheel stands.
    seat.purse.earn(won, seat.isRobot);
    award(seat.account, treasures);
    for (const debt of turn.debts) debt.end();
    const { news, room, clock } = this.table;
    news.caught(seat, turn.kind, Math.round(rate * times), won, room.Level, clock.now());
    this.table.tellDeed(seat, { what: 'playGame', room, game: 'wheels', gold: won });
    // The sea remembers by how much the wheel has missed what the fish was worth.
    seat.luck.owed += turn.worth - won;
    const told: Draft<ResponseOf<'DrakanResqWheel'>> = {
      ChairID: seat.chair,
      Diamond: seat.account.profile.Diamond,
      TurntableID: slot,
      EventID: event,
      Times: event === pointsEvent ? this.score(seat, rate) : 0,
      Award: { Info: [{ ID: 0, Counts: won }, ...treasures] },
    };
    for (const each of this.table.seats.values())
      each.send(each === seat && turn.kind !== first ? 'DrakanSuperReq' : 'DrakanResqWheel', told);
    if (seat.isRobot) this.table.tell('RedundantResp', { Type: AutoDefine.AwardPool, SubType: won, ChairID: seat.chair });
  }

  /** One of the two slots that come closest to what the fish was worth; in the long run they pay as much. */
  private draw({ kind, price, worth }: Turn) {
    const slots = (wheels.get(kind) ?? []).flatMap((rate, i) => (rate === gate ? [] : { rate, slot: i + 1 }));
    slots.sort((one, other) => one.rate - other.rate);
    const least = slots[0]?.rate ?? 1;
    const event = this.dice.weigh(
      events.filter(({ times }) => times * least * price <= worth),
      ({ often }) => often,
    ) ?? { event: pointsEvent, times: 1 };
    const wanted = worth / price / event.times;
    const below = slots.findLast(({ rate }) => rate <= wanted) ?? slots[0];
    const above = slots.find(({ rate }) => rate > wanted) ?? below;
    const part = below && above && above !== below ? (wanted - below.rate) / (above.rate - below.rate) : 0;
    const { rate = 0, slot = 1 } = (this.dice.random() < part ? above : below) ?? {};
    return { rate, slot, gift: undefined, ...event };
  }

  private score(seat: Seat, rate: number): number {
    const won = Math.round(rate * this.dice.between(points));
    const best = bestPoints({ account: seat.account, clock: this.table.clock });
    best.DrakanScore = Math.max(best.DrakanScore, won);
    return won;
  }
}
