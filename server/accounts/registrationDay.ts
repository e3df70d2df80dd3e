import { daysBetween } from '../days';
import type { Account } from './Account';

/** The number of days since the account was created: 1 on the first day, and one more after each midnight. */
export function registrationDay({ created }: Account, now: number): number {
  return daysBetween(created, now) + 1;
}
