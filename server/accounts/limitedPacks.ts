import { table } from '../tables';
import type { Account } from './Account';
import { keptThisMonth, keptThisWeek, keptToday } from './keptToday';
import { purchases } from './purchases';

const none = () => ({ bought: [] as number[] });

/** What a player has bought of the packs that are sold once in a period. */
export const packsOf = {
  day: keptToday('dayPacks', none),
  week: keptThisWeek('weekPacks', none),
  month: keptThisMonth('monthPacks', none),
};
/** By the families of `CfgPreferential`. */
const periods: Readonly<Record<number, keyof typeof packsOf>> = { 6: 'day', 16: 'week', 84: 'month' };
/** Sold once for ever. */
const firstCharge = 28;

const familyOf = (goods: number) => table('CfgPreferential').find(({ id }) => id === goods)?.type ?? 0;

/** The period's purchases among which that pack counts, if it is such a one. */
function purchasesWith(account: Account, goods: number, now: number): number[] | undefined {
  const period = periods[familyOf(goods)];
  return period && packsOf[period](account, now).bought;
}

export const isSoldOut = (account: Account, goods: number, now: number): boolean =>
  (familyOf(goods) === firstCharge ? purchases(account).FirstRecharge : purchasesWith(account, goods, now))?.includes(goods) ?? false;

export function countPack(account: Account, goods: number, now: number): void {
  purchasesWith(account, goods, now)?.push(goods);
}
