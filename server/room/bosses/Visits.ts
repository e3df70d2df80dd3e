import type { Odds } from '../balance/Odds';
import { isRoom, worldBosses } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../Fish';
import type { Seat } from '../Seat';
import type { Table } from '../Table';
import { Tortoise } from './Tortoise';
import type { Visit } from './Visit';
import { WhiteTiger } from './WhiteTiger';

/** Lets world bosses visit a table, one after the other. */
export class Visits {
  private visit?: Visit;
  private turn: number;
  private next: number;

  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
    private readonly odds: Odds,
  ) {
    this.turn = Math.floor(dice.random() * 2);
    this.next = table.clock.now() + dice.between(worldBosses.first) * 1000;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const { sea, catches } = this.table;
    if (this.visit?.advance(now)) return;
    if (this.visit) {
      this.visit = undefined;
      sea.isReserved = false;
      this.next = now + this.dice.between(worldBosses.every) * 1000;
    }
    // It waits until others have had their time.
    if (now >= this.next && !sea.hasBoss && !sea.hasFormation && !sea.isStill && catches.finales.fish.length === 0) this.begin(now);
  }

  /** The next one comes, or one of a kind. */
  begin(now: number, kind?: number): void {
    const { room, catches, sea } = this.table;
    const own = worldBosses.bosses.filter(({ boss, rooms }) => (kind ? boss === kind : isRoom(rooms, room.GameName, room.Level)));
    const boss = own[this.turn++ % own.length];
    if (!boss) {
      this.next = Number.POSITIVE_INFINITY;
      return;
    }
    sea.isReserved = true;
    this.visit = boss.guards ? new Tortoise(this.table, boss, this.odds, catches.finales, now) : new WhiteTiger(this.table, boss.boss, now);
  }

  /** Answers whether the fish belongs to a visit. */
  hit(seat: Seat, fish: Fish, worth: number, price: number): boolean {
    if (!this.visit?.fish.includes(fish)) return false;
    this.visit.hit(seat, fish, worth, price);
    return true;
  }

  secondsLeft(now: number): number {
    return this.visit?.secondsLeft(now) ?? 0;
  }
}
