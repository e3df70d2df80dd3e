import type { Award } from '../../accounts/award';
import { together } from '../../give';
import { players } from '../balance/tables';

/** What the multiples up to that one bring for good, as the guide announces it, also those that somebody passes over. */
export function comesWith(from: number, to: number): Award[] {
  const passed = players.unlocks.filter(({ multiple }) => multiple > from && multiple <= to);
  return together(passed.flatMap(({ items }) => items)).map(([ID, Counts]) => ({ ID, Counts, Expire: 0 }));
}
