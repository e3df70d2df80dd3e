import type { AnswerOf } from '#proto/answers';
import type { Codec } from '#proto/codec';
import type { MessageName } from '#proto/messages';
import type { Account } from './accounts/Account';
import type { Accounts } from './accounts/Accounts';
import type { Clock } from './Clock';
import { Limit } from './Limit';
import type { Line } from './Line';
import { limits } from './limits';
import type { Player } from './Player';

const logLimit = new Limit(limits.logLinesAMinute, 60_000);

/** Somebody who sends something to the server: a player, a client before its login, or a call of the web backend. */
export interface Caller {
  readonly world: World;
  /** The address of the caller's machine. */
  readonly address: string;
}

/** Everything that the players of one running server share. */
export class World {
  readonly lines = new Set<Line>();
  /** While it is true, every new connection is cut at once. */
  refuses = false;
  private turns: Promise<unknown> = Promise.resolve();

  constructor(
    readonly codec: Codec,
    readonly accounts: Accounts,
    readonly clock: Clock,
    /** At least 0, below 1. */
    readonly random: () => number,
    readonly log: (line: string) => void,
  ) {}

  /** Logs what a caller at that address has reported or done wrong, unless there were too many such lines in this minute. */
  logCall(address: string, line: string): void {
    if (!logLimit.take(this, address)) return;
    this.log(line);
    if (logLimit.isReached(this, address))
      this.log(`${address || 'that caller'} causes too many lines: for a minute, its next ones are left out`);
  }

  /** For connections with many messages. However many of them wait here, only one goes on in each tick, so that all others are served in between. */
  nextTurn(): Promise<unknown> {
    this.turns = this.turns.then(() => new Promise((go) => setImmediate(go)));
    return this.turns;
  }

  /** Everyone who is logged in. */
  get players(): Player[] {
    return [...this.lines].flatMap((line) => line.player ?? []);
  }

  /** Logs an account out on all connections except `own`. */
  dismiss(account: Account, own?: Line): void {
    for (const line of this.lines) if (line !== own && line.player?.account === account) line.dismiss();
  }

  broadcast<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    for (const player of this.players) player.send(name, body);
  }
}
