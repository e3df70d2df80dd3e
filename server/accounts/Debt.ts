import { type Account, kept } from './Account';
import { type Award, award } from './award';

const debts = kept('debts', () => ({ open: [] as Award[] }));

/** Those that somebody in this server is still going to pay. */
const known = new WeakSet<Award>();

/**
 * What a player has won, or staked, until a show, a bet or a contest is over and pays it. It stands in the account from the
 * first moment on: if the server dies before the end, the next login pays it.
 */
export class Debt {
  private readonly entry: Award;

  constructor(
    private readonly account: Account,
    ID: number,
    Counts: number,
  ) {
    this.entry = { ID, Counts };
    known.add(this.entry);
    debts(account).open.push(this.entry);
  }

  /** So much of it is still to be paid. */
  change(count: number): void {
    this.entry.Counts = count;
  }

  /** It is paid, or lost. */
  end(): void {
    const mine = debts(this.account);
    mine.open = mine.open.filter((one) => one !== this.entry);
  }
}

/** Whether something that the player has won, or staked, isn't over yet. */
export const isOwed = (account: Account): boolean => debts(account).open.length > 0;

/** Pays what a server has left that was killed. */
export function payLeftDebts(account: Account): void {
  const mine = debts(account);
  const left = mine.open.filter((one) => !known.has(one));
  mine.open = mine.open.filter((one) => known.has(one));
  award(account, left);
}
