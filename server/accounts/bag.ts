import { getCannonWing, packCannonWing } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import { table } from '../tables';
import { type Account, kept } from './Account';

/** Those of a new player. */
const firstItems: Readonly<Record<number, number>> = { [ItemId.Lock]: 3, [ItemId.Freeze]: 2 };

/** A player's items by their ids. Money is in the profile, see `purse.ts`. */
export const bag = kept('bag', () => ({
  items: { ...firstItems } as Record<number, number>,
  /** When items run out that do, in seconds on the server's clock. */
  expires: {} as Record<number, number>,
  /** Cannon and wing in use, packed as in the messages. */
  cannon: 0,
}));

/** The row of a cannon or a wing; undefined for all other items. */
export const lookOf = (item: number) => table('CfgCannonAndWing').find(({ ItemId }) => ItemId === item);

/** The player has one, and not only for a time. */
function hasForGood(account: Account, item: number): boolean {
  const { items, expires } = bag(account);
  return (items[item] ?? 0) > 0 && !expires[item];
}

/** A kind of items. */
const headPicture = 8;

/** Nobody needs a second one of a cannon, wings or a head picture that stays. */
export function isOwned(account: Account, item: number): boolean {
  if (!hasForGood(account, item)) return false;
  return lookOf(item) !== undefined || table('CfgItem').some(({ ID, ItemType }) => ID === item && ItemType === headPicture);
}

/** When something ends that is given for so long, on top of what is left of it, in seconds; 0 for what the player has for good. */
export function endOf(account: Account, item: number, seconds: number, now: number): number {
  return hasForGood(account, item) ? 0 : Math.max(bag(account).expires[item] ?? 0, Math.floor(now / 1000)) + seconds;
}

/** Gives a cannon or a wing for so long. Answers its end. */
export function lend(account: Account, item: number, seconds: number, now: number): number {
  const end = endOf(account, item, seconds, now);
  if (end > 0) {
    bag(account).items[item] = 1;
    bag(account).expires[item] = end;
  }
  wear(account, item);
  return end;
}

/** A cannon or a wing that has come is worn at once: clients show it so, and ask for the bag again later. */
export function wear(account: Account, item: number): void {
  const look = lookOf(item);
  if (!look) return;
  const worn = bag(account);
  const [cannon, wing] = getCannonWing(worn.cannon);
  worn.cannon = look.CannonType === 0 ? packCannonWing(item, wing) : packCannonWing(cannon, item);
}

/** The player has one that hasn't run out. */
export function holds(account: Account, item: number, now: number): boolean {
  const { items, expires } = bag(account);
  const end = expires[item] ?? 0;
  return (items[item] ?? 0) > 0 && (end === 0 || end * 1000 > now);
}

/** Cannon and wing that the player wears, packed, without what has run out since. */
export function wornBy(account: Account, now: number): number {
  const { cannon: packed, expires } = bag(account);
  const isOver = (item: number) => (expires[item] || Number.POSITIVE_INFINITY) * 1000 <= now;
  const [cannon = 0, wing = 0] = getCannonWing(packed).map((item) => (isOver(item) ? 0 : item));
  return packCannonWing(cannon, wing);
}
