/*
 * Plays through the tasks of new players on a real test server, moving its clock to get from one
 * day to the next. The first test follows single tasks through their states: 0 is closed, 1
 * claimable, 2 running and 3 claimed. The second one looks only at the mail that is sent when the
 * tasks are over.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('the tasks of new players count on their own days, pay once, and bring cannons that run out after some days', async () => {
  const { port, now } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  // Asking for the tasks also counts what can be read from the account, such as the multiple, so a
  // changed profile shows up here without any deed.
  const states = async (...ids: number[]) => {
    visitor.send('Task30DayInfosResp');
    const { TaskInfos } = await visitor.next('Task30DayInfosResp');
    return ids.map((id) => TaskInfos.find(({ TaskID }) => TaskID === id)?.TaskState);
  };
  // The tasks for signing in, shots, the multiple and VIP are complete. The last one is for the next day.
  expect(await states(300, 301, 302, 303, 304)).toEqual([2, 2, 2, 2, 0]);
  visitor.send('SignInResp');
  await visitor.next('SignInResp');
  expect(await states(300)).toEqual([1]);
  // With 999 shots already counted, the single bullet fired below completes task 301.
  const change = { profile: { Cannon: 1000, VipLevel: 1, Score: 1_000_000 }, features: { newPlayerTasks: { done: { 301: 999 } } } };
  await direct(port, 'account', { who: 'anna', ...change });
  // Shots count only in rooms whose level is above 1, so the visitor has to sit in such a room.
  await visitor.sit(102);
  visitor.send('GameFire', { BulletID: [1], Speed: 1, Angle: 0 });
  await visitor.next('GameFire');
  expect(new Set(visitor.heardOf('UpdateTask30DayCanDoneTaskResp').map(({ CanDoneTaskID }) => CanDoneTaskID))).toEqual(
    new Set([300, 301, 302, 303]),
  );

  visitor.send('TaskBy30DayAwardReq', { TaskID: 301 });
  const { RealAwards, CfgAwards } = await visitor.next('TaskBy30DayAwardReq');
  expect(CfgAwards?.Info).toEqual([{ ID: 10201, Counts: 1, Expire: 3 * 86_400 }]);
  // `CfgAwards` tells a duration, but `RealAwards` tells the moment of expiry in seconds. A minute
  // of tolerance covers the time the test itself takes.
  expect(Math.abs((RealAwards?.Info[0]?.Expire ?? 0) - now() / 1000 - 3 * 86_400)).toBeLessThan(60);
  visitor.send('TaskBy30DayAwardReq', { TaskID: 301 });
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Happy_Bomb_Got });

  await direct(port, 'clock', { forward: 24 * 3600 });
  // On the second day task 304 is no longer closed, and the claimed 301 stays claimed.
  expect(await states(300, 301, 304, 306)).toEqual([1, 3, 2, 2]);

  // Only the task for shots had to be completed by then.
  await direct(port, 'clock', { forward: 24 * 3600 });
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 1500 } });
  expect(await states(305, 306)).toEqual([2, 1]);
});

it('what players have earned and not claimed is mailed once when the tasks are over, because no button leads there any more', async () => {
  const { port } = await startTestServer({ director: true });
  await Visitor.enter(port, 'anna');
  // Both tasks are complete, but 300 is claimed already, so only 301 is left to be mailed.
  await direct(port, 'account', { who: 'anna', features: { newPlayerTasks: { done: { 300: 1, 301: 1000 }, claimed: [300] } } });
  const mailsAfter = async (days: number) => {
    await direct(port, 'clock', { forward: days * 24 * 3600 });
    const anna = await Visitor.enter(port, 'anna');
    // This multiple comes too late on the last two visits and must not complete further tasks,
    // which would bring another mail.
    await direct(port, 'account', { who: 'anna', profile: { Cannon: 10_000 } });
    anna.send('MailInfoResp');
    return (await anna.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_steps').length;
  };
  // The calls add up to 36, 37 and 38 days. The mail comes with the second visit, and the third
  // one finds the same mail and no new one.
  expect([await mailsAfter(36), await mailsAfter(1), await mailsAfter(1)]).toEqual([0, 1, 1]);
});
