import { artifactBonus, type Raised } from '#rules/artifacts';
import { type Account, kept } from '../../accounts/Account';
import { table } from '../../tables';

/** The levels of the three artifacts. 0 means that the player doesn't have it. */
export const artifacts = kept('artifacts', () => ({ levels: [0, 0, 0] }));

/** How much the player's artifacts add to such a sum, as a part of it. For `day` it is a number of coins. */
export const bonusOf = (account: Account, what: Raised): number => artifactBonus(table('CfgSq'), artifacts(account).levels, what);

/** The gold, including what the player's artifacts add to it. */
export const raised = (account: Account, what: Raised, gold: number): number => Math.round(gold * (1 + bonusOf(account, what)));
