/*
 * Buys one growth fund on a test server and follows the states of its five steps, where 0 can be
 * claimed, 1 is locked and 2 is claimed.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const fund = 7055;

it('a fund pays at once, and then once for each multiple that is reached', async () => {
  const { port, now } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const set = (profile: object) => direct(port, 'account', { who: 'anna', profile });
  await set({ Cannon: 1000, Score: 0 });
  const states = async () => {
    anna.send('GrowthfundInfoResp');
    return (await anna.next('GrowthfundInfoResp')).Info.find(({ GoodsID }) => GoodsID === fund)?.Status;
  };
  const refused = async (AwardIndex: number) => {
    anna.send('GrowthfundAwardReq', { GoodsID: fund, AwardIndex });
    return (await anna.next('OperateError')).ErrorCode;
  };
  // Before the purchase every step is locked, even those that the cannon has already reached.
  expect([await states(), await refused(2)]).toEqual([[1, 1, 1, 1, 1], ErrorCodeType.Retry]);

  await buy(port, 'anna', fund);
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 42, Score: 6_000_000 });
  // The purchase itself paid the first step. A cannon of 1000 reaches the second, but not the
  // third.
  expect(await states()).toEqual([2, 0, 1, 1, 1]);
  expect(await buy(port, 'anna', fund)).toBe(false);

  await set({ Cannon: 5000 });
  anna.send('GrowthfundAwardReq', { GoodsID: fund, AwardIndex: 4 });
  const { Award, CfgAward } = await anna.next('GrowthfundAwardReq');
  // The configured award tells a duration, here 30 days in seconds, and the given one the moment
  // when it ends.
  expect(CfgAward?.Info[1]).toEqual({ ID: 10305, Counts: 1, Expire: 2_592_000 });
  expect(Award?.Info[1]?.Expire).toBeGreaterThan(now() / 1000);
  // Steps can be claimed in any order: the fourth is taken while the second and third still wait.
  expect([await refused(4), await states()]).toEqual([ErrorCodeType.Retry, [2, 0, 0, 2, 1]]);
});
