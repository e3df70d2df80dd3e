import { expect, it } from 'vitest';
import { loveStages, TRIAL_PACK } from '#rules/love';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('has six stages that can each be passed with their own tasks', () => {
  for (const { tasks, rewards } of loveStages) {
    expect(tasks.reduce((sum, { fate }) => sum + fate, 0)).toBeGreaterThanOrEqual(rewards.at(-1)?.at ?? 0);
  }
  const ids = loveStages.flatMap(({ tasks }) => tasks.map(({ id }) => id));
  expect(new Set(ids).size).toBe(ids.length);
});

it('pays for tasks once, for fate as it grows, and leads to the next stage', async () => {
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

  const { features } = JSON.parse((await direct(port, 'account', { who: 'anna' })).reply);
  const since = features.loveActivity.day;
  const all = { enter: 9, shots: 1e9, gold: 1e12, bosses: 99, theme: 99, allGold: 1e12 };
  features.sales = { goods: { [TRIAL_PACK]: { since, count: 1 } } };
  features.loveActivity.part.done = all;
  features.loveTrial.part.done = all;
  await direct(port, 'account', { who: 'anna', features });

  anna.send('SCGetQiXiGift');
  expect((await anna.next('SCGetQiXiGift')).GiftInfo).toContainEqual({ GoodsId: TRIAL_PACK, IsBuy: true });
  // Outside of its sea nobody has seen the opening yet.
  anna.send('SCGetQiXiGift');
  await anna.next('SCGetQiXiGift');
  expect(anna.heardOf('SCQiXiChuangGuanRed').filter(({ ShowCG }) => ShowCG)).toHaveLength(2);
  expect(await claim(1)).toMatchObject({ ErrorCode: 0, ActiveValue: 5 });
  expect((await claim(1)).ErrorCode).toBe(1);
  for (const id of [2, 3, 4, 5, 6]) expect((await claim(id)).ErrorCode).toBe(0);
  expect((await anna.next('SCGetQiXiChuangGuanReward')).CfgAward).toHaveLength(1);
  expect(await state()).toMatchObject({ Level: 2, CurActiveValue: 0 });
});
