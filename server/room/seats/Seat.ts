import type { AnswerOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { Account } from '../../accounts/Account';
import { bag } from '../../accounts/bag';
import { Debt } from '../../accounts/Debt';
import type { Luck } from '../balance/Odds';
import type { Room } from '../rooms';
import { Bullets } from '../shots/Bullets';
import { luckOf, playtime } from './luck';
import { blessedOf, firstOf, highestOf, multiplesOf } from './multiples';
import { type Purse, purseOf } from './purses';

/** Who can sit at a table: a player, or a robot, which hears nothing. */
export interface Sitter {
  readonly account: Account;
  /** The multiple to begin with, for a robot. */
  readonly suits?: number;
  send?<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void;
}

/** A taken chair. */
export class Seat {
  readonly bullets = new Bullets();
  readonly purse: Purse;
  multiple: number;
  /** The bomb head that it holds in place of its cannon; 0 for none. */
  bomb = 0;
  /** What the others at the table show of them. */
  shownDiamonds: number;
  /** Items that run, and until when. */
  private readonly running = new Map<number, number>();

  constructor(
    readonly chair: number,
    public sitter: Sitter,
    private readonly room: Room,
    private readonly since: number,
  ) {
    this.purse = purseOf(this.account, room);
    this.shownDiamonds = this.account.profile.Diamond;
    this.multiple = this.allowed(sitter.suits ?? firstOf(this.account, room));
  }

  get account(): Account {
    return this.sitter.account;
  }

  get isRobot(): boolean {
    return this.sitter.send === undefined;
  }

  /** Cannon and wing, packed. */
  get cannon(): number {
    return bag(this.account).cannon;
  }

  /** Seconds that the player has spent at tables, now and before. */
  playtime(now: number): number {
    return playtime(this.account).seconds + (now - this.since) / 1000;
  }

  /** The player gets up. */
  end(now: number): void {
    playtime(this.account).seconds = Math.round(this.playtime(now));
  }

  run(item: number, until: number): void {
    this.running.set(item, until);
  }

  runs(item: number, now: number): boolean {
    return this.leftOf(item, now) > 0;
  }

  /** Milliseconds that it still runs. */
  leftOf(item: number, now: number): number {
    return Math.max(0, (this.running.get(item) ?? 0) - now);
  }

  get luck(): Luck {
    return luckOf(this.account, this.room);
  }

  /** The highest multiple that the player has unlocked. */
  get highest(): number {
    return highestOf(this.account, this.room);
  }

  /** The highest multiple up to that one which the room has and the player has unlocked or been given. */
  allowed(multiple: number): number {
    const all = multiplesOf(this.room);
    const open = [...all.filter((one) => one <= this.highest), ...blessedOf(this.account, this.room)];
    return open.findLast((one) => one <= multiple) ?? all[0] ?? this.room.MinCannon;
  }

  /** A show is going to pay so much into the purse. */
  owe(coins: number): Debt {
    return new Debt(this.account, this.purse.item, coins);
  }

  send<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    this.sitter.send?.(name, body);
  }
}
