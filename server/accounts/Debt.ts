import { type Account, kept } from './Account';
import { type Award, award } from './award';

const debts = kept('debts', () => ({ open: [] as Award[] }));

/** The debts that this process is still going to pay. */
const known = new WeakSet<Award>();

/**
 * Coins or items that a player has won or staked, and that are paid when a show, a bet or a contest is over. They are saved with the
 * account at once, so if the server dies before the end, the next login pays them.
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

  /** Changes how much is still to be paid. */
  change(count: number): void {
    this.entry.Counts = count;
  }

  /** To be called when it has been paid, or is lost. */
  end(): void {
    const mine = debts(this.account);
    mine.open = mine.open.filter((one) => one !== this.entry);
  }
}

/** Whether the player has won or staked something that hasn't been paid yet. */
export const isOwed = (account: Account): boolean => debts(account).open.length > 0;

/** Pays the debts that were left when a server was killed. */
export function payLeftDebts(account: Account): void {
  const mine = debts(account);
  const left = mine.open.filter((one) => !known.has(one));
  mine.open = mine.open.filter((one) => known.has(one));
  award(account, left);
}
