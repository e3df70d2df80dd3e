import type { Draft, RequestOf, ResponseOf } from '#proto/messages';
import { WheelEvent } from '#rules/dragonGirl';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import type { Dice } from '../Dice';
import type { TreasurePoints } from '../rewards/TreasurePoints';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { fortuneConfig } from './FortuneWheels';
import { logGirl } from './girlsLog';
import type { RoyalChests } from './RoyalChests';
import { type Turn, WheelGame } from './WheelGame';

/** Two slots of the first wheel have no multiple, because they lead to the other wheels. */
const gate = 0;
/** The multiples of each wheel's slots, by the kind of fish that brings it. */
const wheels: ReadonlyMap<number, readonly number[]> = new Map([
  [GreatFish.DragonGirl, [100, 250, gate, 150, 600, 200, gate, 400]],
  [GreatFish.GiantOctopus, [100, 300, 150, 500, 120, 250, 180, 400]],
  [GreatFish.TempleTurtle, [120, 250, 180, 400, 100, 300, 150, 500]],
]);

/** The treasures that players spend on the treasure path. Every wheel brings a necklace, and some events bring one of the others. */
const [horn, ingot, necklace] = [ItemId.BeastHorn, ItemId.Ingot, ItemId.Necklace];
/** Events of the lamps: by how much they raise the multiple, how often they come, and the treasure that they bring. */
const events: readonly { event: WheelEvent; times: number; often: number; gift?: number }[] = [
  { event: WheelEvent.Points, times: 1, often: 4 },
  { event: WheelEvent.Wealth, times: 1.2, often: 2, gift: ingot },
  { event: WheelEvent.Double, times: 2, often: 2 },
  { event: WheelEvent.Beast, times: 1.3, often: 1 },
  { event: WheelEvent.GreatBeast, times: 1.5, often: 2, gift: horn },
  { event: WheelEvent.Chest, times: 1, often: 2 },
];
/** If the great beast brings enough gold, part of it is paid as a warhead. */
const warhead = { item: ItemId.BronzeBullet, gold: 125_000, from: 300_000 };
/** The chest holds at most this part of what the wheel has won. */
const chestGold = 0.4;

/**
 * The wheels that players get for catching the dragon girl and her companions. Each turns and pays once: when its player asks, or by
 * itself.
 */
export class GirlsWheels extends WheelGame {
  constructor(
    table: TableForParts,
    dice: Dice,
    private readonly chests: RoyalChests,
    private readonly points: TreasurePoints,
  ) {
    super(table, dice, [{ ID: necklace, Counts: 1 }]);
  }

  tellRates(seat: Seat): void {
    const [Drakan1, Drakan2, Drakan3] = [...wheels.values()].map((rates) => ({ DrakanCfg: rates.map((Rate) => ({ Rate })) }));
    seat.send('DrakanConfig', { Drakan1, Drakan2, Drakan3, ...fortuneConfig });
  }

  /** To be called when the player turns the first wheel. */
  turn(seat: Seat): void {
    if (this.turns.get(seat)?.kind === GreatFish.DragonGirl) this.end(seat);
  }

  /** To be called when the player turns one of the other wheels. */
  turnSuper(seat: Seat, { KindID }: RequestOf<'DrakanSuperReq'>): void {
    if (KindID !== GreatFish.DragonGirl && this.turns.get(seat)?.kind === KindID) this.end(seat);
  }

  protected stop(seat: Seat, turn: Turn): void {
    const { slot, rate, event, times, gift } = this.draw(turn);
    const all = Math.round(rate * times * turn.price);
    const hasWarhead = event === WheelEvent.GreatBeast && all >= warhead.from;
    const won = hasWarhead ? all - warhead.gold : all;
    logGirl(this.table.clock, seat, turn.price, Math.round(rate * times), all);
    if (event === WheelEvent.Chest) this.chests.open(seat, won * chestGold);
    const treasures = [necklace, ...(gift ? [gift] : []), ...(hasWarhead ? [warhead.item] : [])].map((ID) => ({ ID, Counts: 1 }));
    this.pay(seat, turn, won, rate * times, treasures);
    const told: Draft<ResponseOf<'DrakanResqWheel'>> = {
      ChairID: seat.chair,
      Diamond: seat.account.profile.Diamond,
      TurntableID: slot,
      EventID: event,
      Times: event === WheelEvent.Points ? this.points.win(seat, 'DrakanScore', rate, won) : 0,
      Award: { Info: [{ ID: ItemId.Gold, Counts: won }, ...treasures] },
    };
    for (const each of this.table.seats.values())
      each.send(each === seat && turn.kind !== GreatFish.DragonGirl ? 'DrakanSuperReq' : 'DrakanResqWheel', told);
  }

  /** Draws an event and one of the two slots that come closest to the fish's worth. In the long run they pay exactly that. */
  private draw({ kind, price, worth }: Turn) {
    const rates = wheels.get(kind) ?? [];
    const least = Math.min(...rates.filter((rate) => rate !== gate));
    const event = this.dice.weigh(
      events.filter(({ times }) => times * least * price <= worth),
      ({ often }) => often,
    ) ?? { event: WheelEvent.Points, times: 1 };
    const wanted = worth / price / event.times;
    const { rate, slot } = this.slotFor(rates, wanted);
    return { rate, slot, gift: undefined, ...event };
  }
}
