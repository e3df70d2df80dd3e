/*
 * Tests with a bare account and fixed dates how points of single days add up over periods.
 */
import { expect, it } from 'vitest';
import type { Account } from '../accounts/Account';
import { addPoints, pointsIn } from './rankPoints';

it('adds up the points of today, of yesterday, and of the week from Monday on', () => {
  const account = { features: {} } as Account;
  const day = (date: number) => new Date(2026, 5, date, 12).getTime();
  // The 7th is a Sunday.
  for (const date of [7, 8, 9, 9]) addPoints(account, 'boss', 10 + date, day(date));
  const told = (date: number) => (['today', 'yesterday', 'week'] as const).map((period) => pointsIn(account, 'boss', period, day(date)));
  // The 9th got 19 twice, so 38; with 18 from the 8th the week has 56. Sunday's 17 belong to the
  // week before.
  expect(told(9)).toEqual([38, 18, 56]);
  expect(told(10)).toEqual([0, 38, 56]);
  expect(told(15)).toEqual([0, 0, 0]);
  expect(pointsIn(account, 'peak', 'week', day(9))).toBe(0);
});
