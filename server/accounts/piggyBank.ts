import { table } from '../tables';
import { type Account, kept } from './Account';

/** The family of offers that hammers are: one for each VIP level, which tells the most that the bank can hold there. */
export const HAMMER = 29;

/** The gold in a player's piggy bank. */
export const savings = kept('piggyBank', () => ({ gold: 0 }));

/** The one that the player can buy. */
export const ownHammer = ({ profile }: Account) => table('CfgPreferential').filter(({ type }) => type === HAMMER)[profile.VipLevel];

export const mostSavings = (account: Account): number => Number(ownHammer(account)?.prize[0]?.[1] ?? 0);
