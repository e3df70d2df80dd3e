import type { Award } from '../../accounts/award';
import { players } from '../balance/tables';

/** What the multiples up to that one bring for good, as the guide announces it, also those that somebody passes over. */
export const comesWith = (from: number, to: number): Award[] =>
  players.unlocks
    .filter(({ multiple }) => multiple > from && multiple <= to)
    .flatMap(({ items }) => items.map(([ID, Counts]) => ({ ID, Counts, Expire: 0 })));
