import { GreatFish } from '#rules/GreatFish';
import { takeAlong } from '../fish/takeAlong';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** How a beaten hero strikes: what the client asks for, how often, and how many fish each blow takes at most. */
interface Hero {
  type: number;
  strikes: number;
  victims: number;
}

const pig: Hero = { type: 1, strikes: 10, victims: 3 };
const monkey: Hero = { type: 2, strikes: 10, victims: 3 };
/** His axe splits the whole sea, but once. The answer says so. */
const axe = 3;
const bull: Hero = { type: axe, strikes: 1, victims: 14 };
const heroes: Readonly<Record<number, Hero>> = {
  [GreatFish.BullKing]: bull,
  [GreatFish.BullDemonKing]: bull,
  [GreatFish.PigMonk]: pig,
  [GreatFish.MonkeyKing]: monkey,
};

/** The part of his worth that goes to the fish he strikes. */
const PART = 0.4;

interface Fight {
  hero: Hero;
  left: number;
  /** Coins that his strikes may still bring. */
  coins: number;
  /** The price of the shot that has beaten him. */
  price: number;
}

/** Heroes of the temple strike for whoever has beaten them, and the fish that die of it are that player's. */
export class Strikes {
  private readonly fights = new Map<Seat, readonly Fight[]>();

  constructor(private readonly table: TableForParts) {}

  /** Answers what is left of the hero's own worth. Robots don't see him strike. */
  begin(seat: Seat, kind: number, worth: number, price: number): number {
    const hero = heroes[kind];
    const fights = this.fights.get(seat) ?? [];
    if (!hero || seat.isRobot || fights.some((fight) => fight.hero === hero)) return worth;
    const coins = Math.floor(worth * PART);
    this.fights.set(seat, [...fights, { hero, left: hero.strikes, coins, price }]);
    // The sea remembers what his strikes don't bring.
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
