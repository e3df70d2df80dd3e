import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

async function visitCarnival() {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'carnival', minutes: 60 });
  return { port, anna: await Visitor.enter(port, 'anna') };
}

it('opens awards and packs by what was recharged on the day, each once', async () => {
  const { port, anna } = await visitCarnival();
  const claim = async (ID: number) => {
    anna.send('QiXiDailyReceiveReq', { ID });
    return (await anna.next('QiXiDailyReceiveReq')).ResCode;
  };
  expect([await claim(8360), await buy(port, 'anna', 8360)]).toEqual([1, false]);
  // 108 yuan: three amounts are reached.
  expect(await buy(port, 'anna', 1013)).toBe(true);
  anna.send('QiXiDailyRechargeResp');
  const { Amount, Info } = await anna.next('QiXiDailyRechargeResp');
  const reached = Info.filter(({ ReceivedState }) => ReceivedState === 2).length;
  expect([Number(Amount) >= 30, reached > 0]).toEqual([true, true]);
  expect([await claim(8360), await claim(8360), await claim(8369)]).toEqual([0, 1, 1]);
  expect([await buy(port, 'anna', 8360), await buy(port, 'anna', 8360), await buy(port, 'anna', 8369)]).toEqual([true, false, false]);
});

it('feeds birds with what recharges bring, and counts the food for the ranking', async () => {
  const { port, anna } = await visitCarnival();
  const feed = async (ID: number) => {
    anna.send('QiXiMiXinReq', { ID });
    return anna.next('QiXiMiXinReq');
  };
  expect((await feed(1)).ResCode).toBe(1);
  // For 108 there are ten portions.
  await buy(port, 'anna', 1013);
  const fed = await feed(2);
  expect([fed.ResCode, fed.CfgProp?.Info.length]).toEqual([0, 1]);
  expect((await feed(3)).ResCode).toBe(1);
  anna.send('QiXiMiXinInfoResp');
  expect((await anna.next('QiXiMiXinInfoResp')).Love).toBe(5);
  anna.send('QiXiMiXinRankListResp');
  expect((await anna.next('QiXiMiXinRankListResp')).UserValue).toBe(5);
});
