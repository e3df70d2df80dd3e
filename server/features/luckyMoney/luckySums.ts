import { luckyDraws } from '#rules/artifacts';
import { Draw, goodsOf, raisedSum } from '#rules/luckyMoney';
import type { Account } from '../../accounts/Account';
import { table } from '../../tables';
import { bonusOf } from '../artifacts/bonus';

/** The draws that are sold for money, by their goods. */
export const paidDraws: Readonly<Partial<Record<number, number>>> = {
  [goodsOf[Draw.dice]]: Draw.dice,
  [goodsOf[Draw.wheel]]: Draw.wheel,
};

export const drawOf = (type: number) => table('CfgHyj').find(({ ID }) => ID === type);

/** How many coins a draw brings with that multiple. The player's VIP level and artifacts add to it. */
export function luckySum(account: Account, type: number, multiple: number): number {
  const raises = luckyDraws[type];
  const vip = table('CfgVipPower')[account.profile.VipLevel - 1]?.LuckyAdd ?? 0;
  const artifact = raises ? Math.round(bonusOf(account, raises) * 100) : 0;
  return raisedSum(drawOf(type)?.Award[1] ?? 0, multiple, vip + artifact);
}
