import { table } from '../../tables';
import type { Odds } from '../balance/Odds';
import { isRoom, worldBosses } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';
import { Tortoise } from './Tortoise';
import type { Visit } from './Visit';
import { WhiteTiger } from './WhiteTiger';

/** Seconds in which everybody looks at what a boss has brought. */
const RANKS = 14;

/** Lets world bosses visit a table, one after the other. */
export class Visits {
  private visit?: Visit;
  private turn: number;
  private next = 0;
  /** Until then the last one is still talked of, and no other boss comes. */
  private freeAt = 0;
  /** Who comes then, if it is that one's hour. */
  private expected?: number;

  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
    private readonly odds: Odds,
  ) {
    this.turn = Math.floor(dice.random() * 2);
    this.plan(table.clock.now(), worldBosses.first);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const { sea, catches } = this.table;
    if (this.visit?.advance(now)) return;
    if (this.visit) {
      this.visit = undefined;
      this.freeAt = now + RANKS * 1000;
      this.plan(now, worldBosses.every);
    }
    if (catches.finales.fish.length > 0) this.freeAt = now + RANKS * 1000;
    sea.isReserved = now < this.freeAt;
    // It waits until others have had their time.
    if (now >= this.next && !sea.hasBoss && !sea.hasFormation && !sea.isStill && catches.finales.fish.length === 0) {
      this.begin(now, this.expected);
    }
  }

  /** The next one comes, or one of a kind. It is announced by so many seconds. */
  begin(now: number, kind?: number, announced = worldBosses.announced): void {
    const { catches, sea } = this.table;
    const own = kind ? worldBosses.bosses.filter(({ boss }) => boss === kind) : this.guests;
    const boss = own[this.turn++ % own.length];
    if (!boss) return;
    sea.isReserved = true;
    this.visit = boss.guards
      ? new Tortoise(this.table, boss, this.odds, catches.finales, now, announced)
      : new WhiteTiger(this.table, boss.boss, now, announced);
  }

  /** Those who come to this room. */
  private get guests() {
    const { GameName, Level } = this.table.room;
    return worldBosses.bosses.filter(({ rooms }) => isRoom(rooms, GameName, Level));
  }

  private plan(now: number, after: readonly [number, number]): void {
    this.next = this.guests.length > 0 ? now + this.dice.between(after) * 1000 : Number.POSITIVE_INFINITY;
    this.expected = undefined;
    for (const { boss, daily } of this.guests) {
      const begins = nextDaily(daily, now) - worldBosses.announced * 1000;
      if (begins < now || begins > this.next) continue;
      this.next = begins;
      this.expected = boss;
    }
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

/** The next of a row's hours, like "13:10". */
export function nextDaily(name: string, now: number): number {
  const hours = (table('CfgConfig').find(({ Variable }) => Variable === name)?.Value5 ?? []) as string[];
  const moments = hours.map((time) => {
    const [hour = 0, minute = 0] = time.split(':').map(Number);
    const today = new Date(now).setHours(hour, minute, 0, 0);
    return today > now ? today : new Date(today).setDate(new Date(today).getDate() + 1);
  });
  return Math.min(...moments);
}
