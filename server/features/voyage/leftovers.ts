import { type Gift, together } from '../../give';
import { mailsLeftovers } from '../activities/leftovers';
import { takeTotals } from './checkIn';
import { takeDeeds } from './deeds';
import { takePig } from './pig';

mailsLeftovers('voyage', (who) => {
  const gold = takePig(who);
  const ofPig: Gift[] = gold > 0 ? [[0, gold]] : [];
  return together([...takeTotals(who), ...takeDeeds(who), ...ofPig]);
});
