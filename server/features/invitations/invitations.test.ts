/*
 * Runs the invitation, sharing and first-month features against a real test server, with visitors
 * speaking the client's messages. Each test starts its own server, so accounts and clock are not
 * shared between tests. The steps inside a test build on each other: `direct` changes profiles or
 * the clock between messages, and later expectations count on what earlier steps left behind.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * Ids follow the order in which accounts are created, so anna must enter before bo. The server
 * accepts only an inviter whose id is lower than the friend's.
 */
const [anna, bo] = [10000001, 10000002];

it('a friend who enters the code is rewarded once, and the inviter whenever the friend makes progress', async () => {
  const { port } = await startTestServer({ director: true });
  const [inviter, friend] = [await Visitor.enter(port, 'anna'), await Visitor.enter(port, 'bo')];
  // Four ways to name nobody: bo's own id, eight digits without an account, seven digits, and a
  // name, which fails the pattern of eight digits although anna exists.
  for (const code of [`${bo}`, '99999999', '1000001', 'anna'] as const) {
    friend.send('BindRedPackets', { BindUser: code });
    expect(await friend.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BindInvite_NoUser });
  }
  inviter.send('BindRedPackets', { BindUser: `${bo}` });
  expect(await inviter.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BindInvite_Register });
  friend.send('BindRedPackets', { BindUser: `${anna}` });
  expect(await friend.next('BindRedPackets')).toEqual({ Info: { ID: 0, Counts: 1_000_000 } });
  friend.send('BindRedPackets', { BindUser: `${anna}` });
  expect(await friend.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BindInvite_Binded });
  friend.send('SelectRedPackets');
  expect((await friend.next('SelectRedPackets')).BindUser).toBe(anna);

  const mails = async () => {
    inviter.send('MailInfoResp');
    return (await inviter.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_friend_grows').length;
  };
  expect(await mails()).toBe(0);
  // The inviter's rewards are counted on binding and on deeds, so bo enters again after the
  // profile has changed.
  await direct(port, 'account', { who: 'bo', profile: { VipLevel: 2, Cannon: 100 } });
  await Visitor.enter(port, 'bo');
  // The inviter is rewarded for a multiple and two VIP levels.
  expect(await mails()).toBe(3);
  // `grow` returns only rows that have just become complete, so entering once more mails nothing.
  await Visitor.enter(port, 'bo');
  expect(await mails()).toBe(3);
  inviter.send('CheckRedPacketsInfo');
  const { ShareUserCount, Info } = await inviter.next('CheckRedPacketsInfo');
  expect([ShareUserCount, Info]).toEqual([1, [{ NickName: `Player${bo}`, VipLevel: 2, TaskID: [502, 508, 509] }]]);
});

it('sharing the game is rewarded by mail, once a day', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const shared = async () => {
    visitor.send('DailyFirstFreeInviteResp');
    await visitor.next('DailyFirstFreeInviteResp');
    visitor.send('MailInfoResp');
    return (await visitor.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_share').length;
  };
  expect([await shared(), await shared()]).toEqual([1, 1]);
  await direct(port, 'clock', { forward: 24 * 3600 });
  expect(await shared()).toBe(2);
});

it('what a new player has completed in the first month can be claimed island by island, also later', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const islands = async () => {
    // The server also sends `PlusInfoReq` unasked when a deed completes an island, and such a
    // message could be mistaken for the answer.
    visitor.heardOf('PlusInfoReq');
    visitor.send('PlusInfoReq', { OpType: 12, OpID: 1 });
    return (await visitor.next('PlusInfoReq')).ShareTaskData.map(({ TaskID, TaskState }) => [TaskID, TaskState]);
  };
  // State 2 is a task still running, 1 one that can be claimed, and 3 one already claimed.
  const states = async () => (await islands()).filter(([, state]) => state !== 2);
  const claim = (OpID: number) => visitor.send('PlusTaskAwardResp', { OpType: 1, OpID });
  expect(await states()).toEqual([]);
  claim(605);
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Retry });
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 1 } });
  expect(await states()).toEqual([[605, 1]]);
  await direct(port, 'clock', { forward: 40 * 24 * 3600 });
  // Day 40 is past the limit of 30, so the second VIP level is no longer counted and unfinished
  // islands vanish from the list.
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  expect(await islands()).toEqual([[605, 1]]);
  claim(605);
  expect((await visitor.next('PlusTaskAwardResp')).CfgAward?.Info).toEqual([{ ID: 10313, Counts: 1, Expire: 86_400 }]);
  expect(await states()).toEqual([[605, 3]]);
  // No bo exists on this server, but the time limit is checked before the code is looked up.
  visitor.send('BindRedPackets', { BindUser: `${bo}` });
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BindInvite_TimeOut });
});
