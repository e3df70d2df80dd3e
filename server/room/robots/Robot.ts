import { ItemId } from '#rules/ItemId';
import { shotInterval } from '#rules/room/cadence';
import { keepsBusy } from '#rules/room/SpecialGame';
import type { Account } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { isOwed } from '../../accounts/Debt';
import type { Robot as Temper } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import type { Games } from '../games/Games';
import type { Purse } from '../seats/purses';
import type { Seat, Sitter } from '../seats/Seat';
import { flight, shotAt } from '../shots/aim';
import type { Guns } from '../shots/Guns';
import type { Items } from '../shots/Items';
import type { TableForParts } from '../TableForParts';

/** What a table offers to its robots: the same as to players. */
export interface TableOfRobots extends TableForParts {
  readonly games: Games;
  readonly guns: Guns;
  readonly items: Items;
  readonly isFull: boolean;
  sit(sitter: Sitter, chair?: number): Seat;
  leave(seat: Seat): void;
  say(seat: Seat, text: string): void;
  changeMultiple(seat: Seat, multiple: number): void;
}

/** Milliseconds between two shots. */
const CADENCE = 1000 * shotInterval(0);
/** Degrees by which a shot misses its aim, at most. */
const SHAKE = 4;
/** Robots that aim at one fish for so many seconds use a lock. */
const PATIENT = 10;
/** Robots with at least this multiple, and with gold for so many shots, sometimes use rage after a rest. */
const rages = { from: 300, shots: 400, chance: 0.12 };
/** For how many milliseconds it stays with an empty purse. */
const MOURNS = 6000;
/** After a win of so many shots it stays for a while, because the coins still fly and others look who has won them. */
const GREAT = 50;
const ENJOYS = 30_000;

/** A robot that plays like a player: it aims at something, fires, rests, changes its multiple, and leaves when it has had enough. */
export class Robot implements Sitter {
  private readonly begin: number;
  private readonly leavesAt: number;
  private target?: Fish;
  private letsGoAt = 0;
  private thinksAt = 0;
  private restsAt: number;
  private nextShot: number;
  private brokeAt?: number;
  /** What was in its purse at the last step. */
  private seen: number;
  private enjoysTill = 0;
  private lastBullet = 0;

  constructor(
    readonly account: Account,
    private readonly purse: Purse,
    readonly temper: Temper,
    private readonly dice: Dice,
    now: number,
  ) {
    this.begin = purse.amount;
    this.seen = purse.amount;
    this.leavesAt = now + this.dice.between(temper.stays) * 60_000;
    this.nextShot = now + this.dice.between([1, 4]) * 1000;
    this.restsAt = this.nextShot + this.dice.between(temper.fires) * 1000;
  }

  get suits(): number {
    return this.purse.amount / this.temper.bullets;
  }

  hasEnough(now: number): boolean {
    const { lost, won } = this.temper.leaves;
    const { amount } = this.purse;
    if (isOwed(this.account) || now < this.enjoysTill) return false;
    if (this.brokeAt !== undefined) return now >= this.brokeAt + MOURNS;
    return now >= this.leavesAt || (lost < 1 && amount <= this.begin * (1 - lost)) || amount >= this.begin * won;
  }

  advance(now: number, seat: Seat, table: TableOfRobots): void {
    if (this.purse.amount >= this.seen + GREAT * seat.multiple) this.enjoysTill = now + ENJOYS;
    this.seen = this.purse.amount;
    // Like players, robots don't fire while a special game needs the cannon.
    if (keepsBusy(table.games.typeAt(seat))) return;
    // The last bullet may have won something after the purse was empty.
    if (this.purse.amount >= seat.multiple) this.brokeAt = undefined;
    if (this.brokeAt !== undefined || now < this.nextShot) return;
    if (now >= this.restsAt) {
      this.nextShot = now + this.dice.between(this.temper.rests) * 1000;
      this.restsAt = this.nextShot + this.dice.between(this.temper.fires) * 1000;
      this.rage(seat, table);
      return;
    }
    if (now >= this.thinksAt || this.purse.amount < seat.multiple) this.think(now, seat, table);
    if (this.purse.amount < seat.multiple) this.brokeAt = now;
    else this.fire(now, seat, table);
  }

  /** Now and then rich robots use rage, which makes their shots twice as dear for a while. */
  private rage(seat: Seat, table: TableOfRobots): void {
    if (seat.multiple < rages.from || this.purse.amount < rages.shots * seat.multiple || this.dice.random() > rages.chance) return;
    award(this.account, [{ ID: ItemId.Rage, Counts: 1 }]);
    table.items.use(seat, { PID: ItemId.Rage, FishID: [] });
  }

  /** Chooses the multiple at which its coins last as long as it likes. */
  private think(now: number, seat: Seat, table: TableOfRobots): void {
    this.thinksAt = now + this.temper.changes * 60_000 * this.dice.between([0.7, 1.3]);
    const multiple = seat.allowed(this.suits);
    if (multiple !== seat.multiple) table.changeMultiple(seat, multiple);
  }

  private fire(now: number, seat: Seat, table: TableOfRobots): void {
    this.nextShot += CADENCE;
    if (this.nextShot < now) this.nextShot = now + CADENCE;
    if (now >= this.letsGoAt || !this.target?.isInView(now) || !table.sea.find(this.target.id)) {
      this.target = this.dice.weigh(table.sea.inView(now), ({ swimmer }) => this.temper.aims[swimmer.role]);
      this.letsGoAt = now + this.temper.holds * 1000 * this.dice.between([0.5, 1.5]);
    }
    if (!this.target) return;
    // Aims at the place where the fish will be when the bullet arrives.
    const soon = now + flight(seat.chair, this.target.placeAt(now)) * 1000;
    const isLocked = this.temper.holds >= PATIENT;
    this.lastBullet = (this.lastBullet + 3) % 9999;
    const shot = {
      BulletID: [table.guns.robotBullets(seat) + this.lastBullet],
      FishID: isLocked ? this.target.id : 0,
      ...shotAt(seat.chair, this.target.placeAt(soon), isLocked ? 0 : this.dice.between([-SHAKE, SHAKE])),
    };
    table.guns.fire(seat, shot, this.target);
  }
}
