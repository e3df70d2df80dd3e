import type { Someone } from '../../accounts/Account';
import { addDays, midnight } from '../../days';

/**
 * The midnights at which days have ended for which the player is still to be paid, the first day first: after a long absence so many of
 * the first ones, on which that may have ended which the player took part in. From now on they count as paid.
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
