import type { Account } from './Account';

/** The fields of the profile that hold money: gold, diamonds, fish coupons, vouchers, redeem tokens and pearls. */
export type Money = 'Score' | 'Diamond' | 'Lottery' | 'SMoney' | 'YiLingCounts' | 'FishScore';

/**
 * Takes the price from the player, or returns false if there isn't enough. Prices must come from the server's own tables, never from a
 * client.
 */
export function pay(account: Account, money: Money, price: number): boolean {
  checkAmount(price);
  if (account.profile[money] < price) return false;
  account.profile[money] -= price;
  return true;
}

export function earn(account: Account, money: Money, amount: number): void {
  checkAmount(amount);
  account.profile[money] += amount;
}

/** Throws if it isn't a valid amount. A negative price would pay the buyer. */
function checkAmount(amount: number): void {
  if (!Number.isSafeInteger(amount) || amount < 0) throw new RangeError(`${amount} is not a valid amount of money`);
}
