import type { Draft, MessageName, ResponseOf } from '../proto/messages';
import type { Account } from './accounts/Account';
import type { Clock } from './Clock';
import type { Line } from './Line';
import { Dice } from './room/Dice';
import type { World } from './World';

const present = new WeakMap<Account, Player>();

/** Who plays with an account, if anybody is there: for what somebody else does, or a table. */
export const playerOf = (account: Account): Player | undefined => present.get(account);

/** For what is drawn for somebody who may not be there. */
export const diceOf = (account: Account): Dice => playerOf(account)?.dice ?? new Dice(Math.random);

/** A logged-in player, as the features see one. */
export class Player {
  readonly dice = new Dice(() => this.world.random());

  constructor(
    readonly account: Account,
    private readonly line: Line,
  ) {
    present.set(account, this);
  }

  get world(): World {
    return this.line.world;
  }

  get clock(): Clock {
    return this.world.clock;
  }

  /** Nothing arrives once the player has left or logged in elsewhere. */
  send<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    if (this.line.player === this) this.line.send(name, body);
  }
}
