import type { AnswerOf } from '#proto/answers';
import type { Codec } from '#proto/codec';
import type { MessageName } from '#proto/messages';
import type { Account } from './accounts/Account';
import type { Accounts } from './accounts/Accounts';
import type { Clock } from './Clock';
import type { Line } from './Line';
import type { Player } from './Player';

/** What all players of one running server share. */
export class World {
  readonly lines = new Set<Line>();
  /** Cuts every new connection at once. */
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

  /** For lines that say a lot: however many they are, only one of them goes on between two looks at what others say. */
  nextTurn(): Promise<unknown> {
    this.turns = this.turns.then(() => new Promise((go) => setImmediate(go)));
    return this.turns;
  }

  /** Everyone who is logged in. */
  get players(): Player[] {
    return [...this.lines].flatMap((line) => line.player ?? []);
  }

  /** Ends an account's visits on all lines but that one. */
  dismiss(account: Account, own?: Line): void {
    for (const line of this.lines) if (line !== own && line.player?.account === account) line.dismiss();
  }

  broadcast<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    for (const player of this.players) player.send(name, body);
  }
}
