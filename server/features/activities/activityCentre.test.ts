import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A Wednesday. */
const now = () => new Date(2026, 11, 30, 12).getTime();

it('lists what runs on each day', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const listed = async () => {
    anna.send('ActivityList');
    const { Info } = await anna.next('ActivityList');
    return Info.filter(({ Sort = 0 }) => Sort > 0).map(({ ActivityID }) => ActivityID);
  };
  expect(await listed()).toEqual([6001, 3010, 3063, 3061]);
  await direct(port, 'clock', { forward: 2 * 86_400 });
  expect(await listed()).toEqual([6001, 3010, 3001, 3063, 3061]);
  await direct(port, 'clock', { forward: 3 * 86_400 });
  expect(await listed()).toEqual([3010, 3063, 3061]);
});

it('gives each VIP player one gift, and another when the activity comes again', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const claim = { AcitvityID: 6001, AwardID: 0 };
  anna.send('ActivityAward', claim);
  expect(await anna.next('OperateError')).toBeDefined();
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  anna.send('ActivityAward', claim);
  expect((await anna.next('ActivityAward')).Award?.Info).toMatchObject([{ ID: 0, Counts: 100_000 }, { ID: 1 }]);
  anna.send('ActivityAward', claim);
  expect(await anna.next('OperateError')).toBeDefined();
  anna.send('ActivityInfo', { AcvitityID: 6001 });
  const tiers: { Value: number; IsGot: boolean }[] = JSON.parse((await anna.next('ActivityInfo')).ActivityInfo ?? '');
  expect(tiers.filter(({ IsGot }) => IsGot).map(({ Value }) => Value)).toEqual([2]);
  await direct(port, 'clock', { forward: 7 * 86_400 });
  anna.send('ActivityAward', claim);
  expect((await anna.next('ActivityAward')).Award?.Info).toHaveLength(2);
});

it('pays each step of the week once, in the lobby, and begins anew on Monday', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async (AwardID: number) => {
    anna.send('ActivityWeekChargeAwardReq', { AwardID });
    return (await anna.next('ActivityWeekChargeAwardReq')).ResCode;
  };
  expect([await claim(1), await claim(9)]).toEqual([5, 2]);
  const { id: user } = JSON.parse((await direct(port, 'account', { who: 'anna' })).reply);
  // For 68 yuan.
  const order = new URLSearchParams({ user, goods: '7003', language: 'en', order: 'a', result: 'pay' });
  await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body: order });
  await anna.sit();
  expect(await claim(1)).toBe(3);
  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  expect([await claim(1), await claim(1), await claim(2)]).toEqual([1, 4, 5]);
  const state = async () => {
    anna.send('ActivityWeekChargeQueryResp');
    return anna.next('ActivityWeekChargeQueryResp');
  };
  expect(await state()).toMatchObject({ Charge: 68, AwardID: [1] });
  await direct(port, 'clock', { forward: 5 * 86_400 });
  expect(await state()).toMatchObject({ AwardID: [] });
});
