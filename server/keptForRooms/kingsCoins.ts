import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { monday } from '../days';

/** How many coins the player had at the last look, and the Monday of that week. */
const saved = kept('kingsCoins', () => ({ week: 0, seen: 0 }));

/**
 * How many of the dragon king's coins a player has. They are lost at the end of the week. Coins that have come since the last look count
 * for the new week.
 */
export function kingsCoins({ account, clock }: Someone): number {
  const mine = saved(account);
  const { items } = bag(account);
  const week = monday(clock.now());
  const coins = items[ItemId.DragonKingCoin] ?? 0;
  if (mine.week !== week) {
    if (coins) items[ItemId.DragonKingCoin] = Math.max(0, coins - mine.seen);
    mine.week = week;
  }
  mine.seen = items[ItemId.DragonKingCoin] ?? 0;
  return mine.seen;
}

/** Returns how many the player has after that. */
export function addKingsCoins(owner: Someone, change: number): number {
  const coins = kingsCoins(owner) + change;
  bag(owner.account).items[ItemId.DragonKingCoin] = coins;
  return kingsCoins(owner);
}
