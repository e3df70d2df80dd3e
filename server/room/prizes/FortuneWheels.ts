import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { FishRole } from '#rules/room/FishRole';
import type { Dice } from '../Dice';
import type { TreasurePoints } from '../rewards/TreasurePoints';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { type Turn, WheelGame } from './WheelGame';

/** The multiples on the wheels, and what the lamps add to the bet or to the multiple. */
const rates = [60, 180, 90, 240, 120, 300, 150, 360];
const bets = [100, 200, 300, 500, 800, 1000];
const multiples = [10, 20, 30, 50, 80, 100];

const cfg = { DrakanCfg: rates.map((Rate) => ({ Rate })) };
export const fortuneConfig = { Mammon: cfg, MammonAddition: bets, Dragon: cfg, DragonAddition: multiples };

/** The wheels of the god of wealth, whose lamps raise the bet, and of the dragon, whose lamps raise the multiple. */
export class FortuneWheels extends WheelGame {
  constructor(
    table: TableForParts,
    dice: Dice,
    private readonly points: TreasurePoints,
  ) {
    super(table, dice);
  }

  /** To be called when a player turns the wheel that a fish with that death has brought. */
  turn(seat: Seat, death: FishRole): void {
    const turn = this.turns.get(seat);
    if (turn && deathOf(turn) === death) this.end(seat);
  }

  protected stop(seat: Seat, turn: Turn): void {
    const { price, worth } = turn;
    const isWealth = deathOf(turn) === FishRole.WealthWheel;
    const least = Math.min(...rates);
    const all = isWealth ? bets.map((more) => ({ bet: price + more, times: 0 })) : multiples.map((more) => ({ bet: price, times: more }));
    // Only additions that fit into what the wheel should pay.
    const fit = all.filter(({ bet, times }) => bet * (least + times) <= worth);
    const { bet, times } = this.dice.pick(fit) ?? all[0] ?? { bet: price, times: 0 };
    const { rate, slot } = this.slotFor(rates, worth / bet - times);
    const won = bet * (rate + times);
    const treasure = { ID: isWealth ? ItemId.Ingot : ItemId.BeastHorn, Counts: 1 };
    this.pay(seat, turn, won, won / price, [treasure]);
    this.points.win(seat, isWealth ? 'MammonScore' : 'DragonScore', won / price, won);
    const told = {
      ChairID: seat.chair,
      Diamond: seat.account.profile.Diamond,
      TurntableID: slot,
      Additon: all.findIndex((one) => one.bet === bet && one.times === times),
      Times: rate,
      Score: won,
      Award: { Info: [{ ID: ItemId.Gold, Counts: won }, treasure] },
    };
    for (const each of this.table.seats.values()) each.send(each === seat && !isWealth ? 'TurnTableNSResq' : 'TurnTableResq', told);
  }
}

const deathOf = ({ kind }: Turn) => (kind === GreatFish.GoldenDolphin ? FishRole.WealthWheel : FishRole.DragonWheel);
