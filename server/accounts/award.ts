import type { Account } from './Account';
import { bag, wear } from './bag';
import { earn, type Money, pay } from './purse';

/** An item and its number, as in messages. */
export interface Award {
  ID: number;
  Counts: number;
  /** When the item runs out, in seconds on the server's clock. */
  Expire?: number | undefined;
}

/** The items that are money, and the fields of the profile that hold it. */
const moneys: Readonly<Record<number, Money>> = { 0: 'Score', 1: 'Diamond', 2: 'Lottery', 3: 'SMoney', 4: 'YiLingCounts' };

export const isMoney = (item: number): boolean => item in moneys;

/** Gives a player items. Money goes into the purse, and everything else into the bag. */
export function award(account: Account, awards: readonly Award[]): void {
  for (const { ID, Counts, Expire } of awards) {
    const money = moneys[ID];
    const { items, expires } = bag(account);
    if (money) earn(account, money, Counts);
    else items[ID] = (items[ID] ?? 0) + Counts;
    if (Expire) expires[ID] = Expire;
    // If the player had it only for a time, it now lasts for good.
    else delete expires[ID];
    wear(account, ID);
  }
}

/** Takes items or money from a player. Returns false if there aren't as many. */
export function spend(account: Account, { ID, Counts }: Award): boolean {
  const money = moneys[ID];
  if (money) return pay(account, money, Counts);
  const { items } = bag(account);
  const left = (items[ID] ?? 0) - Counts;
  if (!(Counts >= 0) || left < 0) return false;
  items[ID] = left;
  return true;
}

/** Takes all of these from a player. If anything is missing, takes nothing and returns false. */
export function spendAll(account: Account, costs: readonly Award[]): boolean {
  return costs.every(({ ID, Counts }) => held(account, ID) >= Counts) && costs.every((cost) => spend(account, cost));
}

export function held(account: Account, id: number): number {
  const money = moneys[id];
  return money ? account.profile[money] : (bag(account).items[id] ?? 0);
}
