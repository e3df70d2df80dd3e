import type { Account } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { insteadOfOwned, together } from '../../give';
import { players } from '../balance/tables';

/** The items that come with all multiples up to `to`, also with those that the player skips. They last for good. */
export function comesWith(account: Account, to: number): Award[] {
  const passed = players.unlocks.filter(({ multiple }) => multiple > account.profile.Cannon && multiple <= to);
  const gifts = passed.flatMap(({ items }) => items.map((item) => insteadOfOwned(account, item)));
  return together(gifts).map(([ID, Counts]) => ({ ID, Counts, Expire: 0 }));
}
