import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { type Gift, tellDuration } from '../../give';
import { mailsLeftovers } from '../activities/leftovers';
import { takeFreePrize } from './blessings';
import { takeBags } from './fortune';
import { takeLevels } from './pass';
import { daily, lasting, takeTasks } from './tasks';

/** Adds experience to the ceremony at once. Everything else is returned, and will be mailed. */
function book(who: Someone, won: readonly Gift[]): Gift[] {
  const isExperience = ([item]: Gift) => item === ItemId.CeremonyExperience;
  award(who.account, tellDuration(won.filter(isExperience)).Info);
  return won.filter((gift) => !isExperience(gift));
}

mailsLeftovers('moon', (who) => book(who, takeTasks(who, daily)), 'day');
// When the festival is over, unclaimed tasks and prizes still bring experience, and with it the ceremony's last levels. So these come last.
mailsLeftovers('moon', (who) => [...book(who, [...takeTasks(who, lasting), ...takeBags(who), ...takeFreePrize(who)]), ...takeLevels(who)]);
