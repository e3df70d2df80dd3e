import type { Account } from '../../accounts/Account';
import { type Award, award } from '../../accounts/award';
import { players } from '../balance/tables';
import type { Dice } from '../Dice';

/** What must be caught to reach the next level. */
function stepOf(level: number): number {
  return players.levels.first + players.levels.more * (level - 1);
}

/** Adds a catch to a player's experience. Returns the items that new levels have brought, or undefined if no level was reached. */
export function learn(account: Account, worth: number, dice: Dice): Award[] | undefined {
  const { profile } = account;
  profile.Experience += worth;
  if (profile.Experience < stepOf(profile.Level)) return undefined;
  const awards: Award[] = [];
  while (profile.Experience >= stepOf(profile.Level)) {
    profile.Experience -= stepOf(profile.Level);
    profile.Level++;
    const ID = dice.pick(players.levels.items);
    if (ID !== undefined) awards.push({ ID, Counts: 1 });
  }
  award(account, awards);
  return awards;
}
