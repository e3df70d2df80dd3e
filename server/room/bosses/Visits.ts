import { isAmong } from '#rules/rooms';
import { tigerStages } from '#rules/sea/stages';
import type { Odds } from '../balance/Odds';
import { type WorldBoss, worldBosses } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish, FishRecord } from '../fish/Fish';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Finales } from './Finales';
import { nextVisit } from './hours';
import type { StarPosts } from './StarPosts';
import { Tortoise } from './Tortoise';
import type { Visit } from './Visit';
import { WhiteTiger } from './WhiteTiger';

/**
 * For how many seconds everybody looks at the ranking after a visit, and for how many seconds before a visit no other boss comes, so that
 * those who are there have enough time.
 */
const RANKS = 14;
const QUIET = 90;

/** The parts of the table that visits must not disturb. */
interface TableOfVisits extends TableForParts {
  readonly finales: Finales;
  readonly posts: StarPosts;
  readonly dragonKing: { isNear(now: number): boolean };
  readonly empress: { readonly isOn: boolean };
}

/** Lets world bosses visit a table at the hours that players are told. */
export class Visits {
  private visit?: Visit;
  private next = 0;
  /** Until then the last visit's ranking is shown, and no other boss comes. */
  private freeAt = 0;
  /** The boss that comes next. */
  private expected?: number;
  /** When the latest visit will be over at the latest. */
  private till = 0;

  constructor(
    private readonly table: TableOfVisits,
    private readonly dice: Dice,
    private readonly odds: Odds,
  ) {
    this.plan(table.clock.now());
  }

  get fallen(): readonly FishRecord[] {
    return this.visit?.fallen ?? [];
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const { sea, finales, dragonKing, empress } = this.table;
    if (this.visit?.advance(now)) return;
    if (this.visit) {
      this.visit = undefined;
      this.freeAt = now + RANKS * 1000;
      this.plan(now);
    }
    if (finales.fish.length > 0) this.freeAt = now + RANKS * 1000;
    sea.isReserved = now < this.freeAt || now > this.next - QUIET * 1000 || dragonKing.isNear(now) || empress.isOn;
    // The next visit waits until other bosses have had their time.
    if (now >= this.next && !empress.isOn && !this.isSeaTaken && !sea.isStill) this.begin(now);
  }

  /** Announces a boss: the next one, or a certain kind. It comes after `announced` seconds. */
  begin(now: number, kind = this.expected, announced = worldBosses.announced): void {
    const { finales, sea } = this.table;
    const boss = worldBosses.bosses.find(({ boss }) => boss === kind);
    if (!boss) return;
    this.till = now + lengthOf(boss, announced);
    sea.isReserved = true;
    this.visit = boss.guards
      ? new Tortoise(this.table, boss, this.odds, finales, now, announced)
      : new WhiteTiger(this.table, this.dice, boss, now, announced);
  }

  /** The world bosses that come to this room. */
  private get guests() {
    return worldBosses.bosses.filter(({ rooms }) => isAmong(rooms, this.table.room));
  }

  private plan(now: number): void {
    const announced = worldBosses.announced * 1000;
    this.next = Number.POSITIVE_INFINITY;
    for (const guest of this.guests) {
      const begins = nextVisit(guest, now + announced, this.table.clock) - announced;
      if (begins > this.next) continue;
      this.next = begins;
      this.expected = guest.boss;
    }
  }

  /** Returns whether the fish belongs to a visit. If so, the visit handles the hit. */
  hit(seat: Seat, fish: Fish, worth: number, price: number): boolean {
    if (!this.visit?.fish.includes(fish)) return false;
    this.visit.hit(seat, fish, worth, price);
    return true;
  }

  /** Returns that moment, or a later one if a world boss will be at the table then. */
  freeFrom(moment: number): number {
    if (this.visit) return Math.max(moment, this.till);
    const boss = this.guests.find(({ boss }) => boss === this.expected);
    const till = boss ? this.next + lengthOf(boss, worldBosses.announced) : 0;
    return moment >= this.next && moment < till ? till : moment;
  }

  /** The kind of the world boss that is announced or there, if any. */
  get guest(): number | undefined {
    return this.visit?.boss.boss;
  }

  /** Whether a world boss is announced or there. */
  get isOn(): boolean {
    return this.visit !== undefined;
  }

  /** Whether a boss or a formation has the sea, or is about to. Others who want it to themselves wait. */
  get isSeaTaken(): boolean {
    const { sea, finales } = this.table;
    return this.isOn || sea.hasBoss || sea.hasFormation || finales.fish.length > 0;
  }

  /** Tells a player who sits down about a boss that is coming. */
  show(seat: Seat): void {
    this.visit?.show(seat, this.table.clock.now());
  }

  secondsLeft(now: number): number {
    return this.visit?.secondsLeft(now) ?? 0;
  }
}

/** How many milliseconds a visit takes at most, from the announcement until its ranking has been shown. */
export function lengthOf({ seconds }: WorldBoss, announced: number): number {
  return (announced + (seconds ?? tigerStages).reduce((sum, part) => sum + part, 0) + RANKS) * 1000;
}
