/*
 * Plays one visitor through the answers a code can bring: done, taken, unknown, too low a VIP
 * level, and too many wrong tries.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('gives the gift for a code once, and says why a code brings none', async () => {
  const { port, now } = await startTestServer();
  const anna = await Visitor.enter(port, 'anna');
  const redeem = async (Code: string) => {
    anna.send('ActivityUseCode', { Code });
    return anna.next('ActivityUseCode');
  };
  const { ResCode, Award } = await redeem('ahoy');
  expect([ResCode, Award?.Info[0]]).toEqual([0, { ID: 20000, Counts: 3 }]);
  expect(await redeem('AHOY')).toMatchObject({ ResCode: 3 });
  expect(await redeem('constructor')).toMatchObject({ ResCode: 2 });
  expect(await redeem('CAPTAIN')).toMatchObject({ ResCode: 4, CanUseVip: 2 });
  // Nothing has asked for this message yet. It is read first so that the next read gets the answer
  // to the request below.
  await anna.next('BackPackResp');
  anna.send('BackPackResp');
  const { Info } = await anna.next('BackPackResp');
  expect(Info?.Info.find(({ ID }) => ID === 10202)?.Expire).toBeGreaterThan(now() / 1000 + 2 * 86_400);
  expect(Info?.Info).toContainEqual({ ID: 20000, Counts: 3 });
  // With 'constructor' these make ten unknown codes, the whole allowance. The repeated and the VIP
  // code didn't count. Now even an unused, valid code is refused.
  for (let i = 0; i < 9; i++) expect(await redeem(`X${i}`)).toMatchObject({ ResCode: 2 });
  anna.send('ActivityUseCode', { Code: 'CORALREEF' });
  expect(await anna.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.OP_Times_Frequent });
});
