import type { Draft, ResponseOf } from '#proto/messages';
import type { Clock } from '../Clock';

type PlayerRecord = ResponseOf<'LoginFastReq'>;

/** Everything that the server keeps about a player. It is plain data, saved as it stands. */
export interface Account {
  readonly id: number;
  /** What the player logs in with: an account's name, or a visitor's device id. */
  readonly name: string;
  /** A salted hash, see `password.ts`. */
  password?: string;
  /** The devices that it was opened on, the latest first. */
  devices: string[];
  /** Milliseconds on the server's clock. */
  readonly created: number;
  /** The player's record, with its fields named as in the login reply. */
  profile: typeof newcomer & Partial<PlayerRecord>;
  /** What each feature keeps about the player. It is reached through `kept`. */
  features: Record<string, unknown>;
}

/** Whoever has an account on a server: a player who is there, or one who isn't. */
export interface Someone {
  readonly account: Account;
  readonly clock: Clock;
}

/** The record of a new player. */
export const newcomer = {
  Score: 10000,
  Diamond: 0,
  Lottery: 0,
  SMoney: 0,
  YiLingCounts: 0,
  FishScore: 0,
  VipLevel: 0,
  Level: 1,
  Experience: 0,
  Cannon: 10,
  TimeCannon: 1000,
  TotalRecharge: 0,
  FaceID: 1,
} satisfies Draft<PlayerRecord>;

/**
 * A feature's own part of every account, saved with it. It must be plain data.
 * `const signIn = kept('signIn', () => ({ days: 0 }))`, then `signIn(player).days += 1`.
 */
export function kept<Part extends object>(name: string, create: () => Part): (owner: Account | Pick<Someone, 'account'>) => Part {
  return (owner) => {
    const account = 'account' in owner ? owner.account : owner;
    account.features[name] ??= create();
    return complete(account.features[name] as Part, create);
  };
}

const completed = new WeakSet<object>();

/** What was saved before its feature grew, or set by the director, may lack fields. */
export function complete<Part extends object>(part: Part, create: () => Part): Part {
  if (completed.has(part)) return part;
  completed.add(part);
  return Object.assign(part, { ...create(), ...part });
}
