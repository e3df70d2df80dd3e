import { kept } from '../accounts/Account';
import type { Luck } from './balance/Odds';
import { players } from './balance/tables';

/** What the sea remembers about a player. */
export const luckOf = kept('luck', (): Luck => ({ owed: 0, gift: players.gift.start, kept: 0 }));
