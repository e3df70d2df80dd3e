import { type Account, newcomer } from '../../accounts/Account';
import type { Money } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { limits } from '../../limits';
import { playerOf } from '../../Player';
import type { World } from '../../World';

/** The passers-by who have left, the latest last. */
const gone = new WeakMap<World, Set<Account>>();

const monies: readonly Money[] = ['Score', 'Diamond', 'Lottery', 'SMoney', 'YiLingCounts', 'FishScore'];

/**
 * Whether somebody has never caught a fish and has nothing to come back for: no password, phone or purchase, and no more money than at the
 * beginning. Items don't matter, because events give some to everybody.
 */
const isPasserBy = ({ password, profile }: Account): boolean =>
  profile.Level === 1 &&
  profile.Experience === 0 &&
  !password &&
  !profile.Phone &&
  profile.TotalRecharge === 0 &&
  monies.every((money) => profile[money] <= newcomer[money]);

/** Deletes the oldest accounts of players who have only looked in. */
export default {
  left({ account, world }) {
    if (!isPasserBy(account)) return;
    const all = gone.get(world) ?? new Set(world.accounts.all.filter(isPasserBy));
    gone.set(world, all);
    all.delete(account);
    all.add(account);
    for (const first of all) {
      if (all.size <= limits.passersBy) break;
      all.delete(first);
      if (isPasserBy(first) && !playerOf(first)) world.accounts.remove(first);
    }
  },
} satisfies Feature;
