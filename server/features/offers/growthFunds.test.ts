import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const fund = 7055;

it('a fund pays at once, and then once for each multiple that is reached', async () => {
  const { port, now } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const set = async (profile: object) => JSON.parse((await direct(port, 'account', { who: 'anna', profile })).reply) as { id: number };
  const { id: user } = await set({ Cannon: 1000, Score: 0 });
  const states = async () => {
    anna.send('GrowthfundInfoResp');
    return (await anna.next('GrowthfundInfoResp')).Info.find(({ GoodsID }) => GoodsID === fund)?.Status;
  };
  const refused = async (AwardIndex: number) => {
    anna.send('GrowthfundAwardReq', { GoodsID: fund, AwardIndex });
    return (await anna.next('OperateError')).ErrorCode;
  };
  expect([await states(), await refused(2)]).toEqual([[1, 1, 1, 1, 1], ErrorCodeType.Retry]);

  const buy = async (order: string) => {
    const body = new URLSearchParams({ user: `${user}`, goods: `${fund}`, language: 'en', order, result: 'pay' });
    return (await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body })).text();
  };
  await buy('1');
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 42, Score: 6_000_000 });
  expect(await states()).toEqual([2, 0, 1, 1, 1]);
  expect(await buy('2')).toContain('Nothing was charged');

  await set({ Cannon: 5000 });
  anna.send('GrowthfundAwardReq', { GoodsID: fund, AwardIndex: 4 });
  const { Award, CfgAward } = await anna.next('GrowthfundAwardReq');
  expect(CfgAward?.Info[1]).toEqual({ ID: 10305, Counts: 1, Expire: 2_592_000 });
  expect(Award?.Info[1]?.Expire).toBeGreaterThan(now() / 1000);
  expect([await refused(4), await states()]).toEqual([ErrorCodeType.Retry, [2, 0, 0, 2, 1]]);
});
