import { table } from '../tables';
import { type Account, kept } from './Account';

/** The family of offers that hammers are: one for each VIP level, which tells the most that the bank can hold there. */
export const HAMMER = 29;

/** The gold in a player's piggy bank. */
export const savings = kept('piggyBank', () => ({ gold: 0 }));

export function mostSavings({ profile }: Account): number {
  const hammers = table('CfgPreferential').filter(({ type }) => type === HAMMER);
  return Number(hammers[profile.VipLevel]?.prize[0]?.[1] ?? 0);
}
