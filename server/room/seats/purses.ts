import type { Account } from '../../accounts/Account';
import { award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { earn, pay } from '../../accounts/purse';
import type { Room } from '../rooms';

/** The jade of the time temple. */
export const JADE = 10005;

/** What shots are paid with. */
export interface Purse {
  readonly amount: number;
  pay(price: number): boolean;
  earn(amount: number): void;
}

/** Whether shots cost jade, which clients call time bullets. */
export function isJadeRoom({ GameName, Level }: Pick<Room, 'GameName' | 'Level'>): boolean {
  return GameName === 'temple' && Level === 1;
}

export function purseOf(account: Account, room: Room): Purse {
  return isJadeRoom(room) ? new Jade(account) : new Gold(account);
}

class Gold implements Purse {
  constructor(private readonly account: Account) {}

  get amount(): number {
    return this.account.profile.Score;
  }

  pay(price: number): boolean {
    return pay(this.account, 'Score', price);
  }

  earn(amount: number): void {
    earn(this.account, 'Score', amount);
  }
}

class Jade implements Purse {
  constructor(private readonly account: Account) {}

  get amount(): number {
    return bag(this.account).items[JADE] ?? 0;
  }

  pay(price: number): boolean {
    return spend(this.account, { ID: JADE, Counts: price });
  }

  earn(amount: number): void {
    award(this.account, [{ ID: JADE, Counts: amount }]);
  }
}
