import type { Account } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { insteadOfOwned, together } from '../../give';
import { players } from '../balance/tables';

/** What the multiples up to that one bring for good, as the guide announces it, also those that somebody passes over. */
export function comesWith(account: Account, to: number): Award[] {
  const passed = players.unlocks.filter(({ multiple }) => multiple > account.profile.Cannon && multiple <= to);
  const gifts = passed.flatMap(({ items }) => items.map((item) => insteadOfOwned(account, item)));
  return together(gifts).map(([ID, Counts]) => ({ ID, Counts, Expire: 0 }));
}
