import type { Draft, MessageName, ResponseOf } from '../../proto/messages';
import type { Account } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { Bullets } from './Bullets';
import { multiplesOf } from './multiples';
import type { Room } from './rooms';

/** Who can sit at a table: a player, or a robot, which hears nothing. */
export interface Sitter {
  readonly account: Account;
  /** The multiple to begin with. A player suits with the highest. */
  readonly suits?: number;
  send?<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void;
}

/** A taken chair. */
export class Seat {
  readonly bullets = new Bullets();
  multiple: number;
  /** Items that run, and until when. */
  private readonly running = new Map<number, number>();

  constructor(
    readonly chair: number,
    public sitter: Sitter,
    private readonly room: Room,
  ) {
    this.multiple = this.allowed(sitter.suits ?? this.account.profile.Cannon);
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

  run(item: number, until: number): void {
    this.running.set(item, until);
  }

  runs(item: number, now: number): boolean {
    return now < (this.running.get(item) ?? 0);
  }

  /** The highest multiple up to that one which the room has and the player has unlocked. */
  allowed(multiple: number): number {
    const most = Math.min(multiple, this.account.profile.Cannon);
    return multiplesOf(this.room).findLast((one) => one <= most) ?? this.room.MinCannon;
  }

  send<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    this.sitter.send?.(name, body);
  }
}
