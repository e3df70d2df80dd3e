import { ItemId } from '#rules/ItemId';
import { award } from '../../accounts/award';
import { type Gift, tellDuration } from '../../give';
import { mailsLeftovers } from '../activities/leftovers';
import { takeFreePrize } from './blessings';
import { takeBags } from './fortune';
import { takeLevels } from './pass';
import { takeTasks } from './tasks';

const isExperience = ([item]: Gift) => item === ItemId.CeremonyExperience;

// What the full moon still owes when it has set. Experience counts for the ceremony's levels first.
mailsLeftovers('moon', (who) => {
  const won = [...takeTasks(who), ...takeBags(who), ...takeFreePrize(who)];
  award(who.account, tellDuration(won.filter(isExperience)).Info);
  return [...won.filter((gift) => !isExperience(gift)), ...takeLevels(who)];
});
