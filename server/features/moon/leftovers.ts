import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { type Gift, tellDuration } from '../../give';
import { mailsLeftovers } from '../activities/leftovers';
import { takeFreePrize } from './blessings';
import { takeBags } from './fortune';
import { takeLevels } from './pass';
import { daily, lasting, takeTasks } from './tasks';

/** Experience counts for the ceremony at once. The rest comes by mail. */
function book(who: Someone, won: readonly Gift[]): Gift[] {
  const isExperience = ([item]: Gift) => item === ItemId.CeremonyExperience;
  award(who.account, tellDuration(won.filter(isExperience)).Info);
  return won.filter((gift) => !isExperience(gift));
}

mailsLeftovers('moon', (who) => book(who, takeTasks(who, daily)), 'day');
// What the full moon still owes when it has set: tasks and prizes, the last day's too, bring the ceremony's last levels.
mailsLeftovers('moon', (who) => [...book(who, [...takeTasks(who, lasting), ...takeBags(who), ...takeFreePrize(who)]), ...takeLevels(who)]);
