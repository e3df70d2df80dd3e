/*
 * Plays one account through lucky money on a test server and checks which draws are granted,
 * refused or announced. The helpers send a message and wait for its answer, so each step starts
 * from the counters and payments that the steps before it have left. Days pass because the test
 * moves the server's clock forward.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays a sum a day, to new players after half an hour; five sums open the free dice once; bought draws need a payment', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const info = async () => {
    visitor.send('GoodLuckGoldInfoReq');
    return visitor.next('GoodLuckGoldInfoReq');
  };
  const refused = async (Type: number) => {
    visitor.send('GoodLuckGoldAwardReq', { Type });
    expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Retry });
  };
  const won = async (Type: number) => {
    visitor.send('GoodLuckGoldAwardReq', { Type });
    return visitor.next('GoodLuckGoldAwardReq');
  };
  // Nothing is due yet: type 0 has no cost rule, type 1 still waits, 2 and 4 lack claims, and 3
  // and 5 lack a payment.
  for (const type of [0, 1, 2, 3, 4, 5]) await refused(type);
  expect((await info()).LeftSeconds).toBeGreaterThan(1700);
  for (let claim = 1; claim <= 5; claim++) {
    await direct(port, 'clock', { forward: 24 * 3600 });
    expect(await won(1)).toMatchObject({ Type: 1, Score: 100_000 });
    // The two counters stop at different numbers: after the fifth claim the times are 5, but the
    // days stay at 4.
    expect(await info()).toMatchObject({ LeftTimes: 0, LeftSeconds: 0, AwardTimes: claim, AwardDays: Math.min(claim, 4) });
    await refused(1);
  }
  const { Multiple = 0, Score } = await won(2);
  expect([2, 3, 4, 5, 6, 10]).toContain(Multiple);
  expect(Score).toBe(Multiple * 100_000);
  await refused(2);
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 1 }, features: { luckyMoney: { days: 4 } } });
  const wheel = await won(4);
  expect(wheel.Score).toBe((wheel.Multiple ?? 0) * 105_000);

  await buy(port, 'anna', 9023);
  expect(await visitor.next('ChargeInLobbery')).toMatchObject({ Type: 83 });
  expect((await won(5)).Multiple).toBeGreaterThanOrEqual(10);
  await refused(5);
  // A draw that is paid at a table waits until the player is in the lobby.
  await visitor.sit();
  await buy(port, 'anna', 9022);
  await visitor.next('ChargeInGame');
  // This request tells waiting draws before it answers, so an announcement would have been heard
  // by now if the table didn't hold it back.
  await info();
  expect(visitor.heardOf('ChargeInLobberyAgain')).toEqual([]);
  visitor.send('LogoutResp');
  await info();
  expect(await visitor.next('ChargeInLobberyAgain')).toMatchObject({ Type: 82, Cached: 1 });
  expect((await won(3)).Multiple).toBeGreaterThanOrEqual(20);
  // If a client is gone before it draws, the next one is told of the draw.
  for (const offers of [1, 0]) {
    const next = await Visitor.enter(port, 'anna');
    if (offers === 1) {
      await buy(port, 'anna', 9022);
      await next.next('ChargeInLobbery');
    }
    const last = await Visitor.enter(port, 'anna');
    last.send('GoodLuckGoldInfoReq');
    await last.next('GoodLuckGoldInfoReq');
    expect(last.heardOf('ChargeInLobberyAgain')).toHaveLength(offers);
    // In the first round this uses up the payment, so the second round has no offer and is
    // refused.
    last.send('GoodLuckGoldAwardReq', { Type: 3 });
    await last.next(offers === 1 ? 'GoodLuckGoldAwardReq' : 'OperateError');
  }
});
