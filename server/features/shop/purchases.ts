import { kept } from '../../accounts/Account';

/** The goods that a player has ever bought, and the cards with a daily reward: 1 if today's can be claimed, 2 if it has been. */
export const purchases = kept('purchases', () => ({ FirstRecharge: [] as number[], MonthCard: 0, WeekCard: 0, GoldCard: 0 }));
