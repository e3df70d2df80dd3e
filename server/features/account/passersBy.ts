import { type Account, newcomer } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { playerOf } from '../../Player';
import type { World } from '../../World';

/** More than ever come to one house. Whoever wants to leave behind accounts without end has to play with each. */
const REMEMBERED = 500;

/** Those who have gone, the latest last. */
const gone = new WeakMap<World, Set<Account>>();

/** Who has hardly played and has nothing to come back for: no password, phone or purchase, and no more gold than at first. */
const isPasserBy = ({ password, profile: { Level, Phone, TotalRecharge, Score } }: Account): boolean =>
  Level === 1 && !password && !Phone && TotalRecharge === 0 && Score <= newcomer.Score;

/** Of those who only looked in, the server forgets the first. */
export default {
  left({ account, world }) {
    if (!isPasserBy(account)) return;
    const all = gone.get(world) ?? new Set(world.accounts.all.filter(isPasserBy));
    gone.set(world, all);
    all.delete(account);
    all.add(account);
    for (const first of all) {
      if (all.size <= REMEMBERED) break;
      all.delete(first);
      if (isPasserBy(first) && !playerOf(first)) world.accounts.remove(first);
    }
  },
} satisfies Feature;
