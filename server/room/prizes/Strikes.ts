import { takeAlong } from '../fish/takeAlong';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';

/** A beaten hero strikes so often, and takes at most so many fish with each blow. */
const STRIKES = 10;
const VICTIMS = 3;
/** The part of his worth that goes to the fish he strikes. */
const PART = 0.4;
const heroes: readonly number[] = [4200, 4300];

interface Fight {
  left: number;
  /** Coins that his strikes may still bring. */
  coins: number;
  /** The price of the shot that has beaten him. */
  price: number;
}

/** Heroes of the temple strike for whoever has beaten them, and the fish that die of it are that player's. */
export class Strikes {
  private readonly fights = new Map<Seat, Fight>();

  constructor(private readonly table: Table) {}

  /** Answers what is left of the hero's own worth. Robots don't see him strike. */
  begin(seat: Seat, kind: number, worth: number, price: number): number {
    if (!heroes.includes(kind) || seat.isRobot || this.fights.has(seat)) return worth;
    const coins = Math.floor(worth * PART);
    this.fights.set(seat, { left: STRIKES, coins, price });
    return worth - coins;
  }

  strike(seat: Seat): void {
    const fight = this.fights.get(seat);
    if (!fight) return;
    const { table } = this;
    const share = fight.coins / fight.left--;
    const { DeadInfo, taken } = takeAlong(table.sea, table.sea.inView(table.clock.now()), fight.price, share, VICTIMS);
    fight.coins -= taken;
    seat.purse.earn(taken);
    table.tell('WestBossKillFish', { ChairID: seat.chair, UserID: seat.account.id, Cannon: fight.price, DeadInfo });
    if (fight.left === 0) this.end(seat);
  }

  /** What his strikes have not brought is remembered by the sea. */
  end(seat: Seat): void {
    seat.luck.owed += this.fights.get(seat)?.coins ?? 0;
    this.fights.delete(seat);
  }
}
