/*
 * Checks the daily gold against a clock that the test sets by hand. The server reads `now` through
 * a closure, so each call of `at` moves its time, even backwards.
 */
import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays once a day, at noon or in the evening, depending on the multiple and the VIP level', async () => {
  let now = 0;
  const at = (day: number, hour: number, minute = 0) => {
    now = new Date(2026, 5, day, hour, minute).getTime();
  };
  at(10, 11, 59);
  const { port } = await startTestServer({ director: true, now: () => now });
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 150, VipLevel: 4 } });
  const visitor = await Visitor.enter(port, 'anna');
  const claim = async () => {
    visitor.send('getOntimeAward');
    const { IsExpire, Award } = await visitor.next('getOntimeAward');
    return IsExpire ? Award?.Info[0]?.Counts : false;
  };
  expect(await claim()).toBe(false);
  at(10, 12);
  expect([await claim(), await claim()]).toEqual([7200, false]);
  at(10, 18);
  expect(await claim()).toBe(false);
  visitor.send('getOntimeInfo');
  expect(await visitor.next('getOntimeInfo')).toEqual({ IsReceive: true });
  // The evening ends just before 20:00. Trying 20:00 first and then going back to 19:59 also shows
  // that a refused claim doesn't use up the day.
  at(11, 20);
  expect(await claim()).toBe(false);
  at(11, 19, 59);
  expect(await claim()).toBe(7200);
});
