import { ItemId } from '#rules/ItemId';
import type { Account } from '../../accounts/Account';
import { award, held, spend } from '../../accounts/award';
import type { Room } from '../rooms';

/** Whether shots cost jade in this room. Clients call jade time bullets. */
export function isJadeRoom({ GameName, Level }: Pick<Room, 'GameName' | 'Level'>): boolean {
  return GameName === 'temple' && Level === 1;
}

export const purseOf = (account: Account, room: Room): Purse => new Purse(account, isJadeRoom(room) ? ItemId.Jade : ItemId.Gold);

/** The money with which a seat pays for its shots. It belongs to the player's account. */
export class Purse {
  /** The amount that the others at the table know of. */
  private known: number;

  constructor(
    private readonly account: Account,
    readonly item: number,
  ) {
    this.known = this.amount;
  }

  get amount(): number {
    return held(this.account, this.item);
  }

  pay(price: number): boolean {
    const isPaid = spend(this.account, { ID: this.item, Counts: price });
    if (isPaid) this.known -= price;
    return isPaid;
  }

  /** Adds money. If `isTold` is false, the others at the table don't know of it yet, and the player's client will tell them. */
  earn(amount: number, isTold = true): void {
    award(this.account, [{ ID: this.item, Counts: amount }]);
    if (isTold) this.known += amount;
  }

  /** Returns the amount for a message that tells it to everyone at the table. */
  tell(): number {
    this.known = this.amount;
    return this.known;
  }

  /**
   * A client says that its player has got so much elsewhere, or paid it if the number is negative. Returns how much of that is true and
   * wasn't known yet.
   */
  confirm(change: number): number {
    const untold = this.amount - this.known;
    const confirmed = change < 0 ? Math.min(0, Math.max(change, untold)) : Math.max(0, Math.min(change, untold));
    this.known += confirmed;
    return confirmed;
  }
}
