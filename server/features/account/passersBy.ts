import { type Account, newcomer } from '../../accounts/Account';
import type { Money } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { playerOf } from '../../Player';
import type { World } from '../../World';

/** More than ever come to one house. Whoever wants to leave behind accounts without end has to play with each. */
const REMEMBERED = 500;

/** Those who have gone, the latest last. */
const gone = new WeakMap<World, Set<Account>>();

const monies: readonly Money[] = ['Score', 'Diamond', 'Lottery', 'SMoney', 'YiLingCounts', 'FishScore'];

/** Who has hardly played and has nothing to come back for: no password, phone or purchase, and no more money than at first. Events give items to whoever looks in. */
const isPasserBy = ({ password, profile }: Account): boolean =>
  profile.Level === 1 &&
  !password &&
  !profile.Phone &&
  profile.TotalRecharge === 0 &&
  monies.every((money) => profile[money] <= newcomer[money]);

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
