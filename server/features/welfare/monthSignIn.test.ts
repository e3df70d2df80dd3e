/*
 * Plays one visitor through a month of sign-ins against a live test server. The messages go over
 * the wire, while `direct` plants account state and moves the clock, so no real days have to pass.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays once a day, more to VIP players, brings a gift after five days, and starts again each month', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const state = async () => {
    visitor.send('MonthSignInInfoResp');
    return visitor.next('MonthSignInInfoResp');
  };
  const sign = async () => {
    visitor.send('SignInResp');
    return visitor.next('SignInResp');
  };
  expect(await state()).toMatchObject({ IsSigned: false, SignDay: [], AccCount: 0 });
  expect(await sign()).toEqual({ Award: { Info: [{ ID: 0, Counts: 20000 }] } });
  expect(await state()).toMatchObject({ IsSigned: true, AccCount: 1 });
  visitor.send('SignInResp');
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Already_Signed });

  // These days exist in no month, so today is never among them.
  const SignDay = [40, 41, 42, 43];
  // Four planted days replace today's real one, so the next sign-in is the fifth. It takes the
  // fifth reward, multiplied for VIP level 6, and finds the gift for five days, which arrives
  // separately in `Info`.
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 6 }, features: { monthSignIn: { part: { signed: SignDay } } } });
  const fifth = await sign();
  expect(fifth.Award?.Info).toEqual([{ ID: 10041, Counts: 6 }]);
  expect(fifth.Info?.Info).toHaveLength(2);

  // No month is longer than 31 days, so this jump lands in another month whatever today is.
  await direct(port, 'clock', { forward: 31 * 24 * 3600 });
  expect(await state()).toMatchObject({ IsSigned: false, SignDay: [], AccCount: 0 });
});
