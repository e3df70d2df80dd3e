import { robots as customs } from '../balance/tables';
import type { Dice } from '../Dice';
import { purseOf } from '../seats/purses';
import type { Seat } from '../seats/Seat';
import type { People } from './people';
import { Robot, type TableOfRobots } from './Robot';
import { LEAGUES, regulars } from './regulars';
import { robotAccount } from './robotAccount';

/** How many milliseconds it takes to type a greeting. */
const TYPING: readonly [number, number] = [1500, 5000];

interface Guest {
  robot: Robot;
  seat: Seat;
  speaks: People;
}

/** Keeps players company: robots take free chairs, and get up when a player needs one. */
export class Robots {
  private readonly guests = new Set<Guest>();
  private readonly typed: { at: number; guest: Guest; text: string }[] = [];
  private wanted = 0;
  private nextComes = Number.POSITIVE_INFINITY;

  constructor(
    private readonly table: TableOfRobots,
    private readonly dice: Dice,
  ) {}

  /** Seats the robots that were at the table before the first player. */
  begin(count: number, now: number): void {
    this.plan(now);
    for (let i = 0; i < count; i++) this.come(now);
  }

  advance(now: number): void {
    for (const guest of this.guests) {
      guest.robot.advance(now, guest.seat, this.table);
      if (guest.robot.hasEnough(now)) this.go(guest, now);
    }
    if (now >= this.nextComes) {
      if (this.guests.size < this.wanted && !this.table.isFull) this.come(now);
      this.plan(now);
    }
    for (const line of this.typed.filter(({ at }) => at <= now)) {
      this.typed.splice(this.typed.indexOf(line), 1);
      if (this.guests.has(line.guest)) this.table.say(line.guest.seat, line.text);
    }
  }

  /** To be called when a player sits down. Some robots greet. */
  greet(now: number): void {
    for (const guest of this.guests) {
      if (this.dice.random() < guest.robot.temper.greets) this.type(guest, guest.speaks.greetings, now);
    }
  }

  /** Lets a robot get up, so that a player can sit down: any one, or the one on that chair. Returns whether there was one. */
  makeRoom(chair?: number): boolean {
    const guest = [...this.guests].find(({ seat }) => chair === undefined || seat.chair === chair);
    if (guest) this.leave(guest);
    return guest !== undefined;
  }

  private plan(now: number): void {
    const { atTable, comesAfter } = customs;
    this.wanted = Math.round(this.dice.between(atTable));
    this.nextComes = now + this.dice.between(comesAfter) * 1000;
  }

  /** Seats a robot. The chair and its temper are random unless they are given. */
  come(now: number, chair?: number, temper = this.dice.weigh(customs.tempers, ({ share }) => share)): void {
    const { room, seats } = this.table;
    const here = new Set([...seats.values()].map(({ account }) => account.id));
    const league = Math.min(Math.max(1, room.Level), LEAGUES);
    const regular = this.dice.pick(regulars().filter((one) => one.league === league && !here.has(one.account.id)));
    if (!temper || !regular) return;
    const { speaks } = regular;
    const account = robotAccount(temper, regular, room, this.dice);
    const robot = new Robot(account, purseOf(account, room), temper, this.dice, now);
    this.guests.add({ robot, seat: this.table.sit(robot, chair), speaks });
  }

  /** Lets all robots get up. None comes by itself any more. */
  end(): void {
    for (const guest of this.guests) this.leave(guest);
    this.nextComes = Number.POSITIVE_INFINITY;
  }

  private go(guest: Guest, now: number): void {
    if (this.dice.random() < guest.robot.temper.greets) this.table.say(guest.seat, this.dice.pick(guest.speaks.farewells) ?? '');
    this.leave(guest);
    this.plan(now);
  }

  private leave(guest: Guest): void {
    this.guests.delete(guest);
    this.table.leave(guest.seat);
  }

  private type(guest: Guest, texts: readonly string[], now: number): void {
    this.typed.push({ at: now + this.dice.between(TYPING), guest, text: this.dice.pick(texts) ?? '' });
  }
}
