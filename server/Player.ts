import type { AnswerOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { Account } from './accounts/Account';
import type { Clock } from './Clock';
import type { Line } from './Line';
import { Dice } from './room/Dice';
import type { World } from './World';

/** The latest player of each account. */
const latest = new WeakMap<Account, Player>();

/** The player who is online with that account, if there is one. For changes that come from other players or from a table. */
export function playerOf(account: Account): Player | undefined {
  const player = latest.get(account);
  return player?.isThere ? player : undefined;
}

/** The dice of an account, also if its player isn't online. */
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

  /** How many packets the client has sent. */
  get packets(): number {
    return this.line.packets;
  }

  /** False once the player has left or logged in elsewhere. Then nothing is sent any more. */
  get isThere(): boolean {
    return this.line.player === this;
  }

  send<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    if (this.isThere) this.line.send(name, body);
  }
}
