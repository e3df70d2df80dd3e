import { GreatFish } from '#rules/GreatFish';
import { takeAlong } from '../fish/takeAlong';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** How a beaten hero strikes: his number in messages, how often he strikes, and the most fish that die of each strike. */
interface Hero {
  type: number;
  strikes: number;
  victims: number;
}

const pig: Hero = { type: 1, strikes: 10, victims: 3 };
const monkey: Hero = { type: 2, strikes: 10, victims: 3 };
/** The bull splits the whole sea with his axe, but only once. Only his strike has a `Type` in the answer. */
const axe = 3;
const bull: Hero = { type: axe, strikes: 1, victims: 14 };
const heroes: Readonly<Record<number, Hero>> = {
  [GreatFish.BullKing]: bull,
  [GreatFish.BullDemonKing]: bull,
  [GreatFish.PigMonk]: pig,
  [GreatFish.MonkeyKing]: monkey,
};

/** Which part of a hero's worth is paid for the fish that die of his strikes. */
const PART = 0.4;

interface Fight {
  hero: Hero;
  left: number;
  /** The coins that his strikes can still bring. */
  coins: number;
  /** The price of the shot that has beaten him. */
  price: number;
}

/** Beaten heroes of the temple strike the sea for their catcher, who is paid for the fish that die of it. */
export class Strikes {
  private readonly fights = new Map<Seat, readonly Fight[]>();

  constructor(private readonly table: TableForParts) {}

  /**
   * Begins the strikes, and returns which part of the worth is paid at once. For robots that is everything, because no client would ask for
   * the strikes.
   */
  begin(seat: Seat, kind: number, worth: number, price: number): number {
    const hero = heroes[kind];
    const fights = this.fights.get(seat) ?? [];
    if (!hero || seat.isRobot || fights.some((fight) => fight.hero === hero)) return worth;
    const coins = Math.floor(worth * PART);
    this.fights.set(seat, [...fights, { hero, left: hero.strikes, coins, price }]);
    // The sea remembers the coins that the strikes don't bring.
    seat.luck.owed += coins;
    return worth - coins;
  }

  strike(seat: Seat, type: number): void {
    const fight = this.fights.get(seat)?.find(({ hero }) => hero.type === type);
    if (!fight) return;
    const { table } = this;
    const share = fight.coins / fight.left--;
    const { DeadInfo, taken } = takeAlong(table.sea, table.sea.inView(table.clock.now()), fight.price, share, fight.hero.victims);
    fight.coins -= taken;
    seat.purse.earn(taken);
    seat.luck.owed -= taken;
    const answer = { ChairID: seat.chair, UserID: seat.account.id, Cannon: fight.price, DeadInfo };
    table.tell('WestBossKillFish', type === axe ? { ...answer, Type: axe } : answer);
    if (fight.left === 0) this.finish(seat, fight);
  }

  end(seat: Seat): void {
    for (const fight of this.fights.get(seat) ?? []) this.finish(seat, fight);
  }

  private finish(seat: Seat, fight: Fight): void {
    const others = (this.fights.get(seat) ?? []).filter((one) => one !== fight);
    if (others.length > 0) this.fights.set(seat, others);
    else this.fights.delete(seat);
  }
}
