/*
 * Plays one visitor through turns of the reels, a lock and a purchase. The order matters, because
 * the steps rely on the diamonds, the free turn and the lock that earlier ones have left.
 */
import { randomUUID } from 'node:crypto';
import { expect, it } from 'vitest';
import { buy } from '../../../testing/buy';
import { accountOf } from '../../../testing/call';
import { morningOf, startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

it('sells only what the reels show, keeps a locked reel, and starts again after a purchase', async () => {
  const { port } = await startTestServer({ director: true, now: () => morningOf(15) });
  const anna = await Visitor.enter(port, 'anna');
  const account = (profile = {}) => accountOf(port, 'anna', { profile });
  const seek = async () => {
    anna.send('HongYunBaoZangSeekResp');
    return anna.next('HongYunBaoZangSeekResp');
  };
  const lock = async (LockID: number) => {
    anna.send('HongYunBaoZangLockReq', { LockID });
    return (await anna.next('HongYunBaoZangLockReq')).ResCode;
  };
  // Nothing is on the reels yet, so no pack is open and there is nothing to lock.
  expect([await buy(port, 'anna', 8231), await lock(1)]).toEqual([false, 4]);
  const first = await seek();
  expect([first.ResCode, first.FreeTimes]).toEqual([0, 0]);
  expect((await seek()).ResCode).toBe(1);
  await account({ Diamond: 70 });
  expect([await lock(2), await lock(1)]).toEqual([0, 3]);
  const turns = [await seek(), await seek(), await seek()];
  expect(new Set(turns.map(({ Addition }) => Addition))).toEqual(new Set([first.Addition]));
  const { GoodsID = 0, SMoney = 0, Addition = 0, UserDiamond } = turns[2] ?? {};
  // The lock and three turns together cost 50 of the 70 diamonds.
  expect(UserDiamond).toBe(20);
  const { profile } = await account({ Score: 0 });
  expect(profile.Score).toBe(0);
  const order = randomUUID();
  // The same order sent twice is confirmed twice, but the score and `LeftBuyTimes` below show that
  // it counts once.
  expect([
    await buy(port, 'anna', GoodsID === 8231 ? 8232 : 8231),
    await buy(port, 'anna', GoodsID, order),
    await buy(port, 'anna', GoodsID, order),
  ]).toEqual([false, true, true]);
  // A pack with SMoney 6 and 10 per cent more brings 6 * 100 * 110 = 66,000.
  expect((await account()).profile.Score).toBe(SMoney * 100 * (100 + Addition));
  anna.send('HongYunBaoZangInfoResp');
  expect(await anna.next('HongYunBaoZangInfoResp')).toMatchObject({ SMoney: 0, GoodsID: 0, LockState: 0, FreeTimes: 1, LeftBuyTimes: 2 });
});
