import { isAmong } from '#rules/rooms';
import { tigerStages } from '#rules/sea/stages';
import type { Odds } from '../balance/Odds';
import { type WorldBoss, worldBosses } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish, FishRecord } from '../fish/Fish';
import { RESTS } from '../SeaPlan';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Finales } from './Finales';
import { nextVisit } from './hours';
import type { StarPosts } from './StarPosts';
import { Tortoise } from './Tortoise';
import type { Visit } from './Visit';
import { WhiteTiger } from './WhiteTiger';

/** Lets world bosses visit a table at the hours that players are told. */
export class Visits {
  private visit?: Visit;

  constructor(
    private readonly table: TableForParts & { readonly finales: Finales; readonly posts: StarPosts },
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
    const { seaPlan } = this.table;
    if (this.visit?.advance(now)) return;
    if (this.visit) {
      this.visit = undefined;
      this.plan(now);
    }
    if (now >= seaPlan.worldBoss.comesAt && seaPlan.allows('worldBoss')) this.begin(now);
  }

  /** Announces a boss: the next one, or a certain kind. It comes after `announced` seconds. */
  begin(now: number, kind = this.table.seaPlan.worldBoss.kind, announced = worldBosses.announced): void {
    const boss = worldBosses.bosses.find(({ boss }) => boss === kind);
    if (!boss) return;
    this.table.seaPlan.worldBoss = { kind, comesAt: now, till: now + lengthOf(boss, announced), isOn: true };
    this.visit = boss.guards
      ? new Tortoise(this.table, boss, this.odds, this.table.finales, now, announced)
      : new WhiteTiger(this.table, this.dice, boss, now, announced);
  }

  private plan(now: number): void {
    const { room, clock, seaPlan } = this.table;
    const { announced, bosses } = worldBosses;
    seaPlan.worldBoss = { kind: 0, comesAt: Number.POSITIVE_INFINITY, till: 0, isOn: false };
    for (const boss of bosses.filter(({ rooms }) => isAmong(rooms, room))) {
      const comesAt = nextVisit(boss, now + announced * 1000, clock) - announced * 1000;
      if (comesAt > seaPlan.worldBoss.comesAt) continue;
      seaPlan.worldBoss = { kind: boss.boss, comesAt, till: comesAt + lengthOf(boss, announced), isOn: false };
    }
  }

  /** Returns whether the fish belongs to a visit. If so, the visit handles the hit. */
  hit(seat: Seat, fish: Fish, worth: number, price: number): boolean {
    if (!this.visit?.fish.includes(fish)) return false;
    this.visit.hit(seat, fish, worth, price);
    return true;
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
  return (announced + (seconds ?? tigerStages).reduce((sum, part) => sum + part, 0) + RESTS) * 1000;
}
