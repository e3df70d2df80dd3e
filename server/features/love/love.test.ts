/*
 * Plays the lovers' trial through messages to a started server, after a check of the stage table
 * that needs none. Nobody buys or fishes here: doAll writes the purchase and the finished counts
 * into the account through the director. It reads records that the account must already hold, so
 * both server tests let Anna send a trial message before they call it.
 */
import { expect, it, vi } from 'vitest';
import { activityRow } from '#rules/activities';
import { loveStages, TRIAL_PACK } from '#rules/love';
import { midnight } from '../../days';
import { together } from '../../give';
import { accountOf, direct } from '../../testing/call';
import { morningOf, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { titleOf } from '../activities/titles';

it('each of the six stages can be passed with its own tasks', () => {
  for (const { tasks, rewards } of loveStages) {
    // A stage ends when its fate reaches the last reward's `at`, so tasks worth less in total
    // would leave players stuck in it.
    expect(tasks.reduce((sum, { fate }) => sum + fate, 0)).toBeGreaterThanOrEqual(rewards.at(-1)?.at ?? 0);
  }
  // Daily tasks keep their claimed ids in the day's record, which isn't emptied when a stage ends.
  // An id used again in the next stage on the same day would count as claimed there.
  const ids = loveStages.flatMap(({ tasks }) => tasks.map(({ id }) => id));
  expect(new Set(ids).size).toBe(ids.length);
});

/** Starts the trial for Anna, who has completed everything that its first stage asks for. */
async function doAll(port: number) {
  const { features } = await accountOf(port, 'anna');
  const since = features.loveActivity.day;
  const all = Object.fromEntries(loveStages[0]?.tasks.map(({ deed, need }) => [deed, need]) ?? []);
  features.sales = { goods: { [TRIAL_PACK]: { since, count: 1 } } };
  // Daily tasks are counted in loveTrial and the others in loveActivity. Both get all counts, so
  // it needn't be known here which task is which.
  features.loveActivity.part.done = all;
  features.loveTrial.part.done = all;
  await direct(port, 'account', { who: 'anna', features });
}

it('pays for tasks and for fate once, and leads to the next stage', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'love', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async (TaskId: number) => {
    anna.send('SCGetChuangGuanReward', { Level: 1, TaskId });
    return anna.next('SCGetChuangGuanReward');
  };
  const state = async () => {
    anna.send('SCGetQiXiChuangGuanInfo');
    return anna.next('SCGetQiXiChuangGuanInfo');
  };
  expect((await claim(1)).ErrorCode).toBe(1);

  await doAll(port);
  anna.send('SCGetQiXiGift');
  expect((await anna.next('SCGetQiXiGift')).GiftInfo).toContainEqual({ GoodsId: TRIAL_PACK, IsBuy: true });
  const openings = () => anna.heardOf('SCQiXiChuangGuanRed').filter(({ ShowCG }) => ShowCG).length;
  // Clients show the opening only in a room, so it hasn't been seen yet.
  anna.send('SCGetQiXiGift');
  await anna.next('SCGetQiXiGift');
  expect(openings()).toBe(2);
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 100, Score: 1_000_000 } });
  await anna.sit(102);
  for (const _time of [1, 2]) {
    anna.send('SCGetQiXiGift');
    await anna.next('SCGetQiXiGift');
  }
  // The first request in the room sets hasBegun and still sends the opening, the second sends
  // none.
  expect(openings()).toBe(1);
  expect(await claim(1)).toMatchObject({ ErrorCode: 0, ActiveValue: 5 });
  expect((await claim(1)).ErrorCode).toBe(1);
  for (const id of [2, 3, 4, 5, 6]) expect((await claim(id)).ErrorCode).toBe(0);
  expect((await anna.next('SCGetQiXiChuangGuanReward')).CfgAward).toHaveLength(1);
  expect(await state()).toMatchObject({ Level: 2, CurActiveValue: 0 });
});

it('mails what the last evening has reached, including the tasks of that day', async () => {
  const { from, days } = activityRow('love');
  // It is 23:50 when the server starts. The 3600 seconds below lead to 0:50, past the end of the
  // day and of the feast.
  const { port } = await startTestServer({ director: true, now: () => midnight(morningOf(from + days)) - 600_000 });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('SCGetQiXiChuangGuanInfo');
  await anna.next('SCGetQiXiChuangGuanInfo');
  await doAll(port);
  await direct(port, 'clock', { forward: 3600 });
  await vi.waitFor(async () => {
    const { mails } = (await accountOf(port, 'anna')).features.mails;
    const owed = mails.find(({ textParams }: { textParams: string[] }) => textParams.includes(titleOf('love', 0)));
    // Leftover claims go on into stage two with the day's counts. Their fate must not reach a
    // reward there, or the mail would hold more than this.
    const rewards = together(loveStages[0]?.rewards.flatMap(({ awards }) => awards) ?? []);
    expect(owed?.awards).toMatchObject(rewards.map(([ID, Counts]) => ({ ID, Counts })));
  }, 3000);
});
