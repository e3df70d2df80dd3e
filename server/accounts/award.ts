import type { Account } from './Account';
import { bag, wear } from './bag';
import { earn, type Money, pay } from './purse';

/** An item and how many of it, as messages have them. */
export interface Award {
  ID: number;
  Counts: number;
  /** When the item runs out, in seconds on the server's clock. */
  Expire?: number | undefined;
}

/** Items that are money. */
const moneys: Readonly<Record<number, Money>> = { 0: 'Score', 1: 'Diamond', 2: 'Lottery', 3: 'SMoney', 4: 'YiLingCounts' };

export const isMoney = (item: number): boolean => item in moneys;

/** Money goes into the purse, all else into the bag. */
export function award(account: Account, awards: readonly Award[]): void {
  for (const { ID, Counts, Expire } of awards) {
    const money = moneys[ID];
    const { items, expires } = bag(account);
    if (money) earn(account, money, Counts);
    else items[ID] = (items[ID] ?? 0) + Counts;
    if (Expire) expires[ID] = Expire;
    // Whoever had it for a time has it for good now.
    else delete expires[ID];
    wear(account, ID);
  }
}

/** Takes things out of the purse or the bag if there are as many. */
export function spend(account: Account, { ID, Counts }: Award): boolean {
  const money = moneys[ID];
  if (money) return pay(account, money, Counts);
  const { items } = bag(account);
  const left = (items[ID] ?? 0) - Counts;
  if (!(Counts >= 0) || left < 0) return false;
  items[ID] = left;
  return true;
}

/** Takes all of these, or nothing. */
export function spendAll(account: Account, costs: readonly Award[]): boolean {
  return costs.every(({ ID, Counts }) => held(account, ID) >= Counts) && costs.every((cost) => spend(account, cost));
}

export function held(account: Account, id: number): number {
  const money = moneys[id];
  return money ? account.profile[money] : (bag(account).items[id] ?? 0);
}
