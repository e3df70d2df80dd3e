import { mailsLeftovers } from '../activities/leftovers';
import { takeTotals } from './checkIn';
import { takeDeeds, takeDeedsOfDay } from './deeds';
import { takePig } from './pig';

// Comes first, because the last day's points count for the levels.
mailsLeftovers('voyage', takeDeedsOfDay, 'day');
mailsLeftovers('voyage', (who) => [...takeTotals(who), ...takeDeeds(who), ...takePig(who)]);
