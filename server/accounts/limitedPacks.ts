import { HAMMER } from '../../src/data/piggyBank';
import { table } from '../tables';
import type { Someone } from './Account';
import { keptThisMonth, keptThisWeek, keptToday } from './keptToday';
import { isWorthOpening } from './piggyBank';
import { purchases } from './purchases';

const none = () => ({ bought: [] as number[] });

/** What a player has bought of the packs that are sold once in a period. */
export const packsOf = {
  day: keptToday('dayPacks', none),
  week: keptThisWeek('weekPacks', none),
  month: keptThisMonth('monthPacks', none),
  vip: keptThisWeek('vipPacks', none),
};
/** By the families of `CfgPreferential`. */
const periods: Readonly<Record<number, keyof typeof packsOf>> = { 6: 'day', 16: 'week', 34: 'vip', 84: 'month' };
/** Sold once for ever: the first charge, growth funds, the god of wealth's funds. */
const onceForEver: readonly number[] = [28, 21, 80];
/** Sold one after the other, each to who has reached its VIP level. */
export const vipPacks = () => table('CfgPreferential').filter(({ type }) => type === 34);

const familyOf = (goods: number) => table('CfgPreferential').find(({ id }) => id === goods)?.type ?? 0;

/** The period's purchases among which that pack counts, if it is such a one. */
function purchasesWith(player: Someone, goods: number): number[] | undefined {
  const period = periods[familyOf(goods)];
  return period && packsOf[period](player).bought;
}

export function mayBuy(player: Someone, goods: number): boolean {
  const family = familyOf(goods);
  const bought = onceForEver.includes(family) ? purchases(player).FirstRecharge : purchasesWith(player, goods);
  if (bought?.includes(goods) || (family === HAMMER && !isWorthOpening(player.account))) return false;
  const vipPack = vipPacks().find(({ id }) => id === goods);
  return !vipPack || (goods === nextVipPack(player) && player.account.profile.VipLevel >= Number(vipPack.gift_sel));
}

/** The VIP pack whose turn it is. */
export const nextVipPack = (player: Someone): number | undefined =>
  vipPacks().find(({ id }) => !packsOf.vip(player).bought.includes(id))?.id;

export function countPack(player: Someone, goods: number): void {
  purchasesWith(player, goods)?.push(goods);
}
