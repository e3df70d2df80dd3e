import { daysBetween } from '../days';
import type { Account } from './Account';

/** 1 on the day on which the account was made, 2 on the next. Days change at midnight. */
export function registrationDay({ created }: Account, now: number): number {
  return daysBetween(created, now) + 1;
}
