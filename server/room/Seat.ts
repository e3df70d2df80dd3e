import type { Draft, MessageName, ResponseOf } from '../../proto/messages';
import type { Account } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { Bullets } from './Bullets';
import type { Room } from './rooms';

/** Who can sit at a table: a player, or a robot, which needn't hear anything. */
export interface Sitter {
  readonly account: Account;
  send?<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void;
}

/** A taken chair. */
export class Seat {
  readonly bullets = new Bullets();
  multiple: number;

  constructor(
    readonly chair: number,
    readonly sitter: Sitter,
    private readonly room: Room,
  ) {
    this.multiple = this.limit(sitter.account.profile.Cannon);
  }

  get account(): Account {
    return this.sitter.account;
  }

  /** Cannon and wing, packed. */
  get cannon(): number {
    return bag(this.account).cannon;
  }

  /** Takes the multiple if the player has unlocked it and the room knows it, else the nearest. */
  aim(multiple: number): void {
    this.multiple = this.limit(multiple);
  }

  private limit(multiple: number): number {
    const { MinCannon, MaxCannon } = this.room;
    return Math.max(MinCannon, Math.min(multiple, MaxCannon, this.account.profile.Cannon));
  }
}
