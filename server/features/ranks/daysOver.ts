import type { Someone } from '../../accounts/Account';
import { addDays, midnight } from '../../days';

/**
 * The midnights at which days have ended since the player was last paid, the first day first. From now on they count as paid. After a long
 * absence only the first `most` of them are returned: everything in which the player took part has ended by then.
 */
export function daysOver({ account, clock }: Someone, paid: { settled: number }, most: number): number[] {
  const today = midnight(clock.now());
  const ends: number[] = [];
  for (let day = paid.settled || Math.max(midnight(account.created), addDays(today, -most)); day < today && ends.length < most; ) {
    day = addDays(day, 1);
    ends.push(day);
  }
  paid.settled = today;
  return ends;
}
