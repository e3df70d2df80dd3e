import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';

/** How much one yuan is worth in other currencies, roughly. */
const rates: Readonly<Record<string, { sign: string; worth: number }>> = {
  en: { sign: '$', worth: 1 / 6 },
  id: { sign: 'IDR', worth: 2500 },
};
const yuan = { sign: '￥', worth: 1 };

const currency = () => rates[i18nMgr.getLanguage()] ?? yuan;

/** Converts a sum in yuan to the currency in which the player sees prices. */
const inOwnMoney = (sum: number): number => Math.round(sum * currency().worth);

export const moneySign = (): string => currency().sign;

/** The same with the currency's sign. */
export const moneyText = (sum: number): string => `${moneySign()} ${shortNumber(inOwnMoney(sum))}`;

/** How much of a sum was paid, and the sum itself. Even when both are rounded, the paid part is smaller than the sum until all is paid. */
export function paidOf(paid: number, sum: number): { have: number; need: number } {
  const [have, need] = [inOwnMoney(paid), inOwnMoney(sum)];
  return { have: paid < sum ? Math.min(have, need - 1) : Math.max(have, need), need };
}

/** The same as a text. */
export function paidText(paid: number, sum: number): string {
  const { have, need } = paidOf(paid, sum);
  return `${shortNumber(have)}/${shortNumber(need)}`;
}
