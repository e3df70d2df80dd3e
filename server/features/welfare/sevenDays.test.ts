/*
 * Walks a new player through the first three days, comparing the claim answers with the red point
 * after each step. The clock jumps by whole days, and the cannon is changed directly in the
 * account.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays one reward a day from the second day on, if its condition is met, and shows a red point then', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const claim = () => visitor.send('WeekSignAwardX');
  const state = async () => {
    visitor.send('WeekSignInfo');
    return visitor.next('WeekSignInfo');
  };
  const point = async () => {
    const all = await visitor.next('ReddotPush');
    // The digit after `4_` tells what the point means: 0 when a reward can be claimed now, 1 when
    // the next one has to wait.
    return all.Key.find((key) => key.startsWith('4_'));
  };
  const nextDay = () => direct(port, 'clock', { forward: 24 * 3600 });
  expect([await state(), await point()]).toEqual([{ Counts: 0, IsSigned: false }, '4_1']);
  claim();
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Already_Signed });

  await nextDay();
  visitor.heardOf('ReddotPush');
  expect([await state(), await point()]).toEqual([{ Counts: 0, IsSigned: false }, '4_0']);
  claim();
  expect((await visitor.next('WeekSignAwardX')).Award?.Info[0]).toEqual({ ID: 0, Counts: 100_000 });
  expect([await state(), await point()]).toEqual([{ Counts: 1, IsSigned: true }, '4_1']);
  claim();
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Already_Signed });

  // The next reward needs a cannon with multiple 50.
  await nextDay();
  claim();
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Retry });
  // One claim, last made on day 2, is what the account should hold already. Only the cannon really
  // changes, so the same claim on day 3 now passes. The refusal before it has not used up the day.
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 50 }, features: { sevenDays: { claims: 1, lastDay: 2 } } });
  claim();
  expect(await visitor.next('WeekSignAwardX')).toMatchObject({ Counts: 2 });
});
