import { ItemId } from '#rules/ItemId';
import { kept, type Someone } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { monday } from '../days';

/** How many the player had when somebody last looked, in the week that began on that Monday. */
const saved = kept('kingsCoins', () => ({ week: 0, seen: 0 }));

/** The dragon king's coins that a player has. Those of last week are gone; what has come since somebody looked belongs to this one. */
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

/** Answers how many there are then. */
export function addKingsCoins(owner: Someone, change: number): number {
  const coins = kingsCoins(owner) + change;
  bag(owner.account).items[ItemId.DragonKingCoin] = coins;
  return kingsCoins(owner);
}
