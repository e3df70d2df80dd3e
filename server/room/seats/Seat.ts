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

/** A player or a robot at a table. Robots have no `send`. */
export interface Sitter {
  readonly account: Account;
  /** The multiple with which a robot begins. */
  readonly suits?: number;
  send?<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void;
}

/** A taken chair. */
export class Seat {
  readonly bullets = new Bullets();
  readonly purse: Purse;
  multiple: number;
  /** The item id of the bomb head that was chosen in place of the cannon, or 0. */
  bomb = 0;
  /** How many diamonds the others at the table have been told of. */
  shownDiamonds: number;
  /** Items whose effect lasts for a time, and until when. */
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

  /** The cannon and the wing, packed into one number. */
  get cannon(): number {
    return bag(this.account).cannon;
  }

  /** How many seconds the player has spent at tables, in all. */
  playtime(now: number): number {
    return playtime(this.account).seconds + (now - this.since) / 1000;
  }

  /** To be called when the player gets up. */
  end(now: number): void {
    playtime(this.account).seconds = Math.round(this.playtime(now));
  }

  run(item: number, until: number): void {
    this.running.set(item, until);
  }

  runs(item: number, now: number): boolean {
    return this.leftOf(item, now) > 0;
  }

  /** For how many more milliseconds the item works. */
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

  /** The highest multiple up to that one which exists in the room, and which the player has unlocked or got from the god of wealth. */
  allowed(multiple: number): number {
    const all = multiplesOf(this.room);
    const open = [...all.filter((one) => one <= this.highest), ...blessedOf(this.account, this.room)];
    return open.findLast((one) => one <= multiple) ?? all[0] ?? this.room.MinCannon;
  }

  /** Notes that a show is going to pay so many coins into the purse. */
  owe(coins: number): Debt {
    return new Debt(this.account, this.purse.item, coins);
  }

  send<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    this.sitter.send?.(name, body);
  }
}
