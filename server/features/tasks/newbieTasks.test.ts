/*
 * Checks the catching tasks in two ways. Deeds are told directly to a bare account, without a
 * server, and the saved counts are then either copied to a player on a test server, who asks and
 * claims by messages, or read back from the mailbox.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { tellDeed } from '../../deeds';
import type { Room } from '../../room/rooms';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { mailbox } from '../mail/mails';

it('counts the catches of new players for the task of each kind, and pays a task once', async () => {
  const { port } = await startTestServer({ director: true });
  const account = { profile: { Cannon: 10 }, features: {} } as Account;
  const who = { account, clock: new Clock(() => 0) };
  const caught = { what: 'catch', room: {} as Room, isBoss: false, price: 10, worth: 2 } as const;
  // Of these 60 catches, 20 are of kind 9 and 40 of kind 1.
  for (let i = 0; i < 60; i++) tellDeed(who, { ...caught, kind: i < 20 ? 9 : 1 });
  // From multiple 100 on catches no longer count, so the next one must change nothing: task 2
  // below shows 60, not 61.
  account.profile.Cannon = 100;
  tellDeed(who, { ...caught, kind: 10 });
  await direct(port, 'account', { who: 'anna', features: account.features });
  const anna = await Visitor.enter(port, 'anna');
  const { chair } = await anna.sit();
  const tasks = async () => {
    anna.send('BYTaskInfoReq');
    const { Info } = await anna.next('BYTaskInfoReq');
    return [1, 2, 11, 12].map((id) => Info.find(({ ID }) => ID === id)).map((task) => [task?.Cnum ?? 0, task?.IsGot]);
  };
  // Counts stop at a task's total, so task 1 shows 50 after 60 catches.
  expect(await tasks()).toEqual([
    [50, 0],
    [60, 0],
    [15, 0],
    [0, 0],
  ]);
  anna.send('BYTaskRewardReq', { ID: 1 });
  expect(await anna.next('BYTaskRewardReq')).toMatchObject({ ChairID: chair, Lottery: 5, Award: { Info: [{ ID: 2, Counts: 5 }] } });
  // Task 1 has just been claimed, and task 2 isn't complete yet; each case has its own error.
  for (const [ID, ErrorCode] of [
    [1, ErrorCodeType.Happy_Bomb_Got],
    [2, ErrorCodeType.Retry],
  ]) {
    anna.send('BYTaskRewardReq', { ID });
    expect(await anna.next('OperateError')).toEqual({ ErrorCode });
  }
});

it('completes all tasks with multiple 100, and mails unclaimed rewards when the player enters the next room', () => {
  const account = { profile: { Cannon: 100 }, features: { newbieTasks: { done: {}, claimed: [11] } } } as unknown as Account;
  const who = { account, clock: new Clock(() => 0) };
  // Going from 90 to 100 crosses the limit, which fills all tasks at once.
  tellDeed(who, { what: 'reach', goal: 'multiple', from: 90, value: 100 });
  // The second entry finds everything claimed, so there must be one mail and not two. Task 11 was
  // claimed before and isn't part of the sum.
  for (let i = 0; i < 2; i++) tellDeed(who, { what: 'enterRoom', room: {} as Room });
  const { mails } = mailbox(account, 0);
  expect(mails.map(({ awards }) => awards.find(({ ID }) => ID === 0)?.Counts)).toEqual([108_000]);
});
