/*
 * Claims the tasks and boxes of the day and the week through client messages on a test server.
 * Points and counts that would take long play are written into the account, and the claims after
 * that go the normal way. The tests also cover the links to other features: which deeds count, how
 * points reach the event of the seven days, and when vouchers are added to a box.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays a task and a box once, and starts again on the next day', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  // The answer carries the player's progress as JSON text in its field `TaskInfo`, so it has to be
  // parsed before anything can be compared.
  const day = async () => {
    visitor.send('TaskInfo');
    return JSON.parse((await visitor.next('TaskInfo')).TaskInfo ?? '');
  };
  // A row holds the id, the count and whether it was claimed. Entering has already completed the
  // login task.
  expect((await day()).Task[0]).toEqual([103, 1, 0]);
  visitor.send('TaskRewardInfo', { TaskID: 103 });
  expect(await visitor.next('TaskRewardInfo')).toEqual({ TaskID: 103, Active: 10, Award: { ID: 0, Counts: 2000 } });
  // Task 103 was just claimed. Task 0 is a real task that needs 100 catches, so its id must not be
  // taken for a missing one.
  for (const [TaskID, ErrorCode] of [
    [103, ErrorCodeType.Happy_Bomb_Got],
    [0, ErrorCodeType.Retry],
  ]) {
    visitor.send('TaskRewardInfo', { TaskID });
    expect(await visitor.next('OperateError')).toEqual({ ErrorCode });
  }
  // The claimed task brought 10 points, but the first box needs 20.
  visitor.send('TaskActiveInfo', { ActiveID: 1 });
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Retry });
  // 85 points are enough for the boxes at 20 and 80, but not for the one at 100.
  await direct(port, 'account', { who: 'anna', features: { dayTasks: { part: { points: 85 } } } });
  visitor.send('TaskActiveInfo', { ActiveID: 1 });
  expect(await visitor.next('TaskActiveInfo')).toEqual({ ActiveID: 1 });
  visitor.send('ActiveGiftPackReq', { ActiveValue: 80 });
  expect((await visitor.next('ActiveGiftPackReq')).Award?.Info).toHaveLength(3);
  // Box 4 was opened by its own message, but it is listed together with the others.
  expect(await day()).toMatchObject({ Active: 85, ActiveID: [1, 4] });
  await direct(port, 'clock', { forward: 24 * 3600 });
  expect(await day()).toMatchObject({ Active: 0, ActiveID: [] });
});

it('a wish, a hunt in the palace, a gift and a purchase count for daily tasks', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  await direct(port, 'account', { who: 'anna', profile: { Score: 200_000, Lottery: 30 } });
  visitor.send('WishDrawResp');
  visitor.send('PalaceSeek', { SeekCount: 1, Type: 0 });
  visitor.send('GiftExchange', { ID: 101 });
  await buy(port, 'anna', 7002);
  visitor.send('TaskInfo');
  const { Task } = JSON.parse((await visitor.next('TaskInfo')).TaskInfo ?? '');
  // In this order the ids stand for the wish, the hunt, the gift and the purchase. Each was
  // counted once and isn't claimed. Other tasks, such as the login, may be in the list as well.
  expect(Task).toEqual(expect.arrayContaining([22, 5, 16, 1].map((id) => [id, 1, 0])));
});

it('the points of daily and weekly tasks together fill the boxes of the seven days, and are enough for the last one', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'sevenDays', minutes: 60 });
  const visitor = await Visitor.enter(port, 'anna');
  visitor.send('WeekTaskInfoResp');
  await visitor.next('WeekTaskInfoResp');
  // 500 catches complete the weekly task 1002, so that it can be claimed below.
  await direct(port, 'account', { who: 'anna', features: { weekTasks: { part: { done: { 1002: 500 } } } } });
  visitor.send('TaskRewardInfo', { TaskID: 103 });
  visitor.send('WeekTaskAwardReq', { TaskID: 1002 });
  visitor.send('NationalDayInfoResp');
  // The daily login task gives 10 points and the weekly task 20, and both arrive in the same sum.
  expect((await visitor.next('NationalDayInfoResp')).ActiveValue).toBe(10 + 20);
});

it('puts vouchers into the greatest boxes of VIP players', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  visitor.send('TaskInfo');
  await visitor.next('TaskInfo');
  visitor.send('WeekTaskInfoResp');
  await visitor.next('WeekTaskInfoResp');
  // 80 points just reach the daily box with the pack, and 400 just reach the last weekly box.
  const features = { dayTasks: { part: { points: 80 } }, weekTasks: { part: { points: 400 } } };
  // Vouchers depend on the VIP level. Starting with no `SMoney` makes the sum at the end exact.
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 1, SMoney: 0 }, features });
  visitor.send('ActiveGiftPackReq', { ActiveValue: 80 });
  const boxes = [(await visitor.next('ActiveGiftPackReq')).Award];
  // Box 4 of the week is opened for comparison: only the last box, 5, may contain vouchers.
  for (const GiftBoxID of [4, 5]) {
    visitor.send('WeekTaskGiftBoxAwardReq', { GiftBoxID });
    boxes.push((await visitor.next('WeekTaskGiftBoxAwardReq')).RealAwards);
  }
  const vouchers = boxes.map((box) => box?.Info.find(({ ID }) => ID === ItemId.Vouchers)?.Counts ?? 0);
  expect(vouchers.map((count) => count > 0)).toEqual([true, false, true]);
  const { profile } = await accountOf(port, 'anna');
  // Vouchers are credited to `SMoney` and not just shown in the answers.
  expect(profile.SMoney).toBe(vouchers.reduce((sum, count) => sum + count, 0));
});
