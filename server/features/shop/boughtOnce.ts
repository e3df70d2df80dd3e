import { kept } from '../../accounts/Account';

/** What a player has bought that can be bought once, and the cards with their daily reward: 1 while it waits, 2 once it is taken. */
export const purchases = kept('purchases', () => ({ FirstRecharge: [] as number[], MonthCard: 0, WeekCard: 0, GoldCard: 0 }));
