import { ItemId } from '../../../proto/ItemId';
import { bag } from '../../accounts/bag';
import { mailsLeftovers } from '../activities/leftovers';
import { takeFreePrize } from './blessings';
import { takeBags } from './fortune';
import { takeLevels } from './pass';
import { takeTasks } from './tasks';

// What the full moon still owes when it has set. Experience counts for the ceremony's levels first.
mailsLeftovers('moon', (who) => {
  const won = [...takeTasks(who), ...takeBags(who), ...takeFreePrize(who)];
  const { items } = bag(who.account);
  for (const [item, count] of won) {
    if (item === ItemId.CeremonyExperience) items[item] = (items[item] ?? 0) + count;
  }
  const sums = new Map<number, number>();
  for (const [item, count] of [...won, ...takeLevels(who)]) {
    if (item !== ItemId.CeremonyExperience) sums.set(item, (sums.get(item) ?? 0) + count);
  }
  return [...sums];
});

export default {};
