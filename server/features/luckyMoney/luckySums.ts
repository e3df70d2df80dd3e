import { luckyDraws } from '#rules/artifactBonus';
import type { Account } from '../../accounts/Account';
import { bonusOf } from '../../accounts/artifacts';
import { table } from '../../tables';

/** The paid draws of lucky money, by the goods that they are sold as. */
export const paidDraws: Readonly<Partial<Record<number, number>>> = { 9022: 3, 9023: 5 };

export const drawOf = (type: number) => table('CfgHyj').find(({ ID }) => ID === type);

/** The coins that a draw brings with that multiple. The player's VIP level and artifacts add to them. */
export function luckySum(account: Account, type: number, multiple: number): number {
  const raises = luckyDraws[type];
  const artifact = raises ? bonusOf(account, raises) * 100 : 0;
  const bonus = (table('CfgVipPower')[account.profile.VipLevel - 1]?.LuckyAdd ?? 0) + artifact;
  return Math.round(((drawOf(type)?.Award[1] ?? 0) * (100 + bonus) * multiple) / 100);
}
