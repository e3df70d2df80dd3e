import { players } from '../room/balance/tables';
import { type Account, kept } from './Account';

/** A player's items by their ids. Money is in the profile, see `purse.ts`. */
export const bag = kept('bag', () => ({
  items: Object.fromEntries(players.items) as Record<number, number>,
  /** When items run out that do, in seconds on the server's clock. */
  expires: {} as Record<number, number>,
  /** Cannon and wing in use, packed as in the messages. */
  cannon: 0,
}));

/** The player has one that hasn't run out. */
export function holds(account: Account, item: number, now: number): boolean {
  const { items, expires } = bag(account);
  const end = expires[item] ?? 0;
  return (items[item] ?? 0) > 0 && (end === 0 || end * 1000 > now);
}
