import { shortNumber } from '../GameUtils/func/numbers';
import { i18nMgr } from '../i18n/i18nMgr';

/** What a yuan is about worth where prices are told in another currency. */
const rates: Readonly<Record<string, { sign: string; worth: number }>> = {
  en: { sign: '$', worth: 1 / 6 },
  id: { sign: 'IDR', worth: 2500 },
};
const yuan = { sign: '￥', worth: 1 };

const currency = () => rates[i18nMgr.getLanguage()] ?? yuan;

/** What was or must be paid, which the server counts in yuan, in the currency in which players read prices. */
export const inOwnMoney = (sum: number): number => Math.round(sum * currency().worth * 10) / 10;

/** The same with the currency's sign. */
export const moneyText = (sum: number): string => `${currency().sign} ${shortNumber(inOwnMoney(sum))}`;

/** How much of a sum was paid. */
export const progressOf = (paid: number, sum: number): string => [paid, sum].map((one) => shortNumber(inOwnMoney(one))).join('/');
