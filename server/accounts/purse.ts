import type { Account } from './Account';

/** What a player can pay with: gold, diamonds, fish coupons, vouchers, redeem tokens, pearls. */
export type Money = 'Score' | 'Diamond' | 'Lottery' | 'SMoney' | 'YiLingCounts' | 'FishScore';

/** Takes the price if the player has it. The price comes from the server's own tables; a client may say what it wants, never what it costs. */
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

/** A negative price would pay the buyer. */
function checkAmount(amount: number): void {
  if (!Number.isSafeInteger(amount) || amount < 0) throw new RangeError(`${amount} is no amount of money`);
}
