/*
 * Checks the tiger hunt in two ways. The first test plays a visitor against a running server, with
 * points and tokens put into the account beforehand. The second calls the point functions directly
 * and follows one hunt into the next.
 */
import { expect, it } from 'vitest';
import type { Account } from '../../../accounts/Account';
import { addDays, midnight } from '../../../days';
import { addPoints, pointsIn, spanOf } from '../../../keptForRooms/rankPoints';
import { direct } from '../../../testing/call';
import { startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

it('tokens can be exchanged only so often, and many points bring a reward once in each hunt', async () => {
  // The test starts on the second day of a hunt.
  const [from] = spanOf('hunt', new Date(2026, 5, 30).getTime());
  const start = performance.now();
  // The clock starts at nine in the morning of the hunt's second day and moves on with real time,
  // so the result doesn't depend on the day of the test run.
  const { port } = await startTestServer({ director: true, now: () => addDays(from, 1) + 9 * 3_600_000 + performance.now() - start });
  const anna = await Visitor.enter(port, 'anna');
  const now = addDays(from, 1) + 9 * 3_600_000;
  // The points are added to a bare account first, because only its `features` are sent to the
  // server.
  const earned = { features: {} } as Account;
  addPoints(earned, 'tiger', 25_000, now);
  await direct(port, 'account', { who: 'anna', features: { ...earned.features, bag: { items: { 10142: 700 } } } });
  const exchange = async (ID: number) => {
    anna.send('TigerKingConvertReq', { ID });
    return (await anna.next('TigerKingConvertReq')).ResCode;
  };
  // Ware 1 is sold once and then refused with 3. Wares 2 and 3 use up so many of the 700 tokens
  // that ware 4 fails with 1. The unknown ware 99 gets the same 3 as a sold-out one.
  expect([await exchange(1), await exchange(1), await exchange(2), await exchange(3), await exchange(4), await exchange(99)]).toEqual([
    0, 3, 0, 0, 1, 3,
  ]);
  anna.send('TigerKingPartInfoResp');
  expect((await anna.next('TigerKingPartInfoResp')).selfScore).toBe(25_000);
  const claims = [];
  for (let i = 0; i < 2; i++) {
    anna.send('TigerKingPartResp');
    claims.push((await anna.next('TigerKingPartResp')).ResCode);
  }
  expect(claims).toEqual([0, 3]);
  anna.send('RankListInfoReq', { ID: 205 });
  const { Info, UserValue } = await anna.next('RankListInfoReq');
  expect([UserValue, Info.length]).toEqual([25_000, 50]);
  anna.send('RankListInfoReq', { ID: 204 });
  expect((await anna.next('RankListInfoReq')).Info.length).toBeGreaterThan(0);
});

it('adds up the points of a hunt from its first to its last day, and starts again with the next hunt', () => {
  const account = { features: {} } as Account;
  const [from, to] = spanOf('hunt', midnight(Date.now()));
  for (let day = from; day < to; day = addDays(day, 1)) addPoints(account, 'tiger', 10, day + 1000);
  // Rounded, because a change to or from summer time makes the span an hour shorter or longer than
  // three times 24 hours.
  const days = Math.round((to - from) / 86_400_000);
  const next = addDays(from, 28);
  // `to` is exclusive: one millisecond earlier the 3 * 10 points still belong to the current hunt,
  // and at `to` they belong to the last one.
  expect([days, pointsIn(account, 'tiger', 'hunt', to - 1), pointsIn(account, 'tiger', 'lastHunt', to)]).toEqual([3, 30, 30]);
  expect([spanOf('hunt', next)[0], pointsIn(account, 'tiger', 'hunt', next), pointsIn(account, 'tiger', 'lastHunt', next)]).toEqual([
    next,
    0,
    30,
  ]);
});
