/*
 * Two runs against a test server: one shows that only time at a table counts and that it survives
 * a new login, the other that the count restarts at midnight. Both move the clock through `direct`
 * instead of waiting.
 */
import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays each reward once, for time spent at tables', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async (AwardID: number) => {
    anna.send('Getreward', { AwardID });
    const { ResCode, AwardScore } = await anna.next('Getreward');
    return ResCode || AwardScore;
  };
  await direct(port, 'clock', { forward: 400 });
  expect(await claim(0)).toBe(1);

  await anna.sit();
  await direct(port, 'clock', { forward: 301 });
  // The claims run in this order: reward 0 pays, then is taken (2), reward 1 needs more time (1),
  // and 99 has no row, which also answers 1.
  expect([await claim(0), await claim(0), await claim(1), await claim(99)]).toEqual([1000, 2, 1, 1]);

  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  anna.send('LoginResp', { ServerID: 101, AutoSit: true });
  expect((await anna.next('LoginResp')).OnlineTime).toBeGreaterThanOrEqual(301);
  anna.send('UprewardState');
  expect((await anna.next('UprewardState')).AwardID).toEqual([0]);
});

it('starts to count a new day at midnight for players who sit at a table then', async () => {
  const evening = new Date(2026, 5, 10, 23, 50).getTime();
  const { port } = await startTestServer({ director: true, now: () => evening });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit();
  const claim = async () => {
    anna.send('Getreward', { AwardID: 0 });
    return (await anna.next('Getreward')).ResCode;
  };
  await direct(port, 'clock', { forward: 599 });
  expect(await claim()).toBe(0);
  await direct(port, 'clock', { forward: 2 });
  // The server checks its clock every second.
  await new Promise((goOn) => setTimeout(goOn, 1100));
  // The clock now stands at 00:04:59, so only 299 seconds belong to the new day. The ten minutes
  // before midnight would have been enough if they still counted, but the claim is refused until
  // five more seconds pass.
  await direct(port, 'clock', { forward: 298 });
  expect(await claim()).toBe(1);
  await direct(port, 'clock', { forward: 5 });
  expect(await claim()).toBe(0);
});
