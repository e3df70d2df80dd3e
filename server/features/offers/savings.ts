import { OfferFamily } from '#rules/OfferFamily';
import { LEAST } from '#rules/offers/piggyBank';
import { type Account, kept } from '../../accounts/Account';
import { table } from '../../tables';

/** The gold in a player's piggy bank. */
export const savings = kept('piggyBank', () => ({ gold: 0 }));

/** The hammer that the player can buy. It depends on the VIP level. */
export const ownHammer = ({ profile }: Account) =>
  table('CfgPreferential').filter(({ type }) => type === OfferFamily.Hammers)[profile.VipLevel];

export const mostSavings = (account: Account): number => Number(ownHammer(account)?.prize[0]?.[1] ?? 0);

/** Whether there is enough gold in the bank to open it. */
export const isWorthOpening = (account: Account): boolean => savings(account).gold >= mostSavings(account) * LEAST;
