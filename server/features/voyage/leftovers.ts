import { mailsLeftovers } from '../activities/leftovers';
import { takeTotals } from './checkIn';
import { takeDeeds, takePayment } from './deeds';
import { takePig } from './pig';

mailsLeftovers('voyage', (who) => [...takeTotals(who), ...takeDeeds(who), ...takePig(who)]);
mailsLeftovers('voyage', takePayment, 'day');
