import { getCannonWing, packCannonWing } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import { table } from '../tables';
import { type Account, kept } from './Account';

/** The items of a new player. */
const firstItems: Readonly<Record<number, number>> = { [ItemId.Lock]: 3, [ItemId.Freeze]: 2 };

/** A player's items by their ids. Money is in the profile instead, see `purse.ts`. */
export const bag = kept('bag', () => ({
  items: { ...firstItems } as Record<number, number>,
  /** When items run out that last only for a time, in seconds on the server's clock. */
  expires: {} as Record<number, number>,
  /** The cannon and the wing in use, packed into one number as in the messages. */
  cannon: 0,
}));

/** The row of a cannon or a wing. Undefined for all other items. */
export const lookOf = (item: number) => table('CfgCannonAndWing').find(({ ItemId }) => ItemId === item);

/** Whether the player has the item, and not only for a time. */
function hasForGood(account: Account, item: number): boolean {
  const { items, expires } = bag(account);
  return (items[item] ?? 0) > 0 && !expires[item];
}

export const isHeadPicture = (item: number): boolean => table('CfgItem').some(({ ID, ItemType }) => ID === item && ItemType === 8);

/** Whether the player owns a cannon, a wing or a head picture for good, and so has no use for a second one. */
export function isOwned(account: Account, item: number): boolean {
  return hasForGood(account, item) && (lookOf(item) !== undefined || isHeadPicture(item));
}

/**
 * When an item would run out if the player got it for so many more seconds, on the server's clock in seconds. 0 if the player has it for
 * good.
 */
export function endOf(account: Account, item: number, seconds: number, now: number): number {
  return hasForGood(account, item) ? 0 : Math.max(bag(account).expires[item] ?? 0, Math.floor(now / 1000)) + seconds;
}

/** Gives a player a cannon or a wing for so many seconds. Returns when it runs out. */
export function lend(account: Account, item: number, seconds: number, now: number): number {
  const end = endOf(account, item, seconds, now);
  if (end > 0) {
    bag(account).items[item] = 1;
    bag(account).expires[item] = end;
  }
  wear(account, item);
  return end;
}

/** Puts on a new cannon or wing at once. Clients do the same by themselves, and ask for the bag only later. */
export function wear(account: Account, item: number): void {
  const look = lookOf(item);
  if (!look) return;
  const worn = bag(account);
  const [cannon, wing] = getCannonWing(worn.cannon);
  worn.cannon = look.CannonType === 0 ? packCannonWing(item, wing) : packCannonWing(cannon, item);
}

/** Whether the player has the item and it hasn't run out. */
export function holds(account: Account, item: number, now: number): boolean {
  const { items, expires } = bag(account);
  const end = expires[item] ?? 0;
  return (items[item] ?? 0) > 0 && (end === 0 || end * 1000 > now);
}

/** The cannon and the wing that the player wears, packed into one number. What has run out is left out. */
export function wornBy(account: Account, now: number): number {
  const { cannon: packed, expires } = bag(account);
  const isOver = (item: number) => (expires[item] || Number.POSITIVE_INFINITY) * 1000 <= now;
  const [cannon = 0, wing = 0] = getCannonWing(packed).map((item) => (isOver(item) ? 0 : item));
  return packCannonWing(cannon, wing);
}
