import type { AnswerOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { Account } from './accounts/Account';
import type { Clock } from './Clock';
import type { Line } from './Line';
import { Dice } from './room/Dice';
import type { World } from './World';

/** Who has come last with each account. */
const latest = new WeakMap<Account, Player>();

/** Who plays with an account, if anybody is there: for what somebody else does, or a table. */
export function playerOf(account: Account): Player | undefined {
  const player = latest.get(account);
  return player?.isThere ? player : undefined;
}

/** For what is drawn for somebody who may not be there. */
export const diceOf = (account: Account): Dice => latest.get(account)?.dice ?? new Dice(Math.random);

/** A logged-in player, as the features see one. */
export class Player {
  readonly dice = new Dice(() => this.world.random());

  constructor(
    readonly account: Account,
    private readonly line: Line,
  ) {
    latest.set(account, this);
  }

  get world(): World {
    return this.line.world;
  }

  get clock(): Clock {
    return this.world.clock;
  }

  get address(): string {
    return this.line.address;
  }

  /** False once the player has left or logged in elsewhere: then nothing arrives. */
  get isThere(): boolean {
    return this.line.player === this;
  }

  send<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    if (this.isThere) this.line.send(name, body);
  }
}
