import type { Draft, ResponseOf } from '#proto/messages';
import type { Clock } from '../Clock';

type PlayerRecord = ResponseOf<'LoginFastReq'>;

/** Everything that the server keeps about a player. It is plain data, and is saved as it is. */
export interface Account {
  readonly id: number;
  /** The name with which the player logs in. For guests it is the id of their device. */
  readonly name: string;
  /** A salted hash, see `password.ts`. */
  password?: string;
  /** The devices on which the account was opened, the latest first. */
  devices: string[];
  /** Milliseconds on the server's clock. */
  readonly created: number;
  /** The player's record, with the same field names as in the answer to a login. */
  profile: typeof newcomer & Partial<PlayerRecord>;
  /** What each feature keeps about the player. Features reach it through `kept`. */
  features: Record<string, unknown>;
}

/** Somebody who has an account, whether online or not, and the clock of the server. */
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
 * Gives a feature its own part of every account, which is saved with it. It must be plain data.
 * `const signIn = kept('signIn', () => ({ days: 0 }))`, then `signIn(player).days += 1`.
 */
export function kept<Part extends object>(name: string, create: () => Part): (owner: Account | Pick<Someone, 'account'>) => Part {
  if (names.has(name)) throw new Error(`accounts already have a part called "${name}": choose another name`);
  names.add(name);
  return (owner) => {
    const account = 'account' in owner ? owner.account : owner;
    account.features[name] ??= create();
    return complete(account.features[name] as Part, create);
  };
}

/** The names of all parts. */
const names = new Set<string>();

const completed = new WeakSet<object>();

/** Adds missing fields. Parts that were saved by an older version, or set by the director, may lack some. */
export function complete<Part extends object>(part: Part, create: () => Part): Part {
  if (completed.has(part)) return part;
  completed.add(part);
  return Object.assign(part, { ...create(), ...part });
}
