import { midnight } from '../days';
import type { Account } from './Account';

const DAY = 24 * 3600 * 1000;

/** 1 on the day on which the account was made, 2 on the next. Days change at midnight. */
export function registrationDay({ created }: Account, now: number): number {
  // Rounded, since a day can have 23 or 25 hours.
  return Math.round((midnight(now) - midnight(created)) / DAY) + 1;
}
