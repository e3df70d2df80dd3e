import { artifactBonus, type Raised } from '#rules/artifacts';
import { type Account, kept } from '../../accounts/Account';
import { table } from '../../tables';

/** The levels of the three kinds, 0 for one that the player doesn't have. */
export const artifacts = kept('artifacts', () => ({ levels: [0, 0, 0] }));

/** What the player's artifacts add to such a sum, as a part of it; for `day` in coins. */
export const bonusOf = (account: Account, what: Raised): number => artifactBonus(table('CfgSq'), artifacts(account).levels, what);

/** Gold with what the player's artifacts add to it. */
export const raised = (account: Account, what: Raised, gold: number): number => Math.round(gold * (1 + bonusOf(account, what)));
