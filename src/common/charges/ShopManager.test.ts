/*
 * Checks when `ShopManager` lets packs be bought again, and that it repeats its requests after a
 * lost connection.
 */
import { expect, it, vi } from 'vitest';
import { clock } from '#engine/time/Clock';
import { enterLobby } from '#network/testing/startClient';
import { ShopManager, ShopType } from './ShopManager';

// Months count from 0. 31 January 2022 is a Monday, so the next week begins 7 days later: day 38
// of January rolls over to 7 February.
it.each([
  ['a Monday at the end of January', [2022, 0, 31], [2022, 1, 1], [2022, 1, 7], [2022, 1, 1]],
  ['a Sunday in December', [2022, 11, 18], [2022, 11, 19], [2022, 11, 19], [2023, 0, 1]],
])('on %s it knows when the packs can be bought again', (_name, today, ...next) => {
  const midnight = ([year = 0, month = 0, day = 0]: number[]) => new Date(year, month, day).getTime();
  // At 23:00, a result that merely adds 24 hours to the present would fail.
  vi.spyOn(clock, 'now').mockReturnValue(midnight(today as number[]) + 23 * 3_600_000);
  const { daily, weekly, monthly } = ShopType;
  const found = [daily, weekly, monthly].map((type) => ShopManager.instance.comesAgain(type) * 1000);
  expect(found).toEqual((next as number[][]).map(midnight));
});

it('asks again which packs are sold out when the connection is restored, because a new day may have begun meanwhile', () => {
  const { server, clock } = enterLobby();
  ShopManager.instance.init();
  clock.pass(1);
  // Takes out the requests that `init` sent, which could otherwise satisfy the last check.
  server.takeNames();
  server.cut();
  clock.pass(9);
  expect(server.takeNames()).toEqual(expect.arrayContaining(['DailyRecharge', 'WeeklyRechargeResp', 'MonthRechargeResp']));
});
