import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';

/** What a yuan is about worth where prices are told in another currency. */
const rates: Readonly<Record<string, { sign: string; worth: number }>> = {
  en: { sign: '$', worth: 1 / 6 },
  id: { sign: 'IDR', worth: 2500 },
};
const yuan = { sign: '￥', worth: 1 };

const currency = () => rates[i18nMgr.getLanguage()] ?? yuan;

/** A sum that the server counts in yuan, in the currency in which players read prices. */
const inOwnMoney = (sum: number): number => Math.round(sum * currency().worth);

export const moneySign = (): string => currency().sign;

/** The same with the currency's sign. */
export const moneyText = (sum: number): string => `${moneySign()} ${shortNumber(inOwnMoney(sum))}`;

/** How much of a sum was paid. Rounded, too, it is less than all of it until all is paid. */
export function paidOf(paid: number, sum: number): { have: number; need: number } {
  const [have, need] = [inOwnMoney(paid), inOwnMoney(sum)];
  return { have: paid < sum ? Math.min(have, need - 1) : Math.max(have, need), need };
}

/** The same as a text. */
export function paidText(paid: number, sum: number): string {
  const { have, need } = paidOf(paid, sum);
  return `${shortNumber(have)}/${shortNumber(need)}`;
}
