import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { NewbieTasks } from '#data/NewbieTasks';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1TaskNewbie from '../../../resources/Win1/Win1TaskNewbie';
import Win2FirstCharge from '../../../resources/Win2/Win2FirstCharge';
import { Win2FirstCharge as Offer } from '../offers/Win2FirstCharge';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1TaskNewbie': Win1TaskNewbie, 'Win2/Win2FirstCharge': Win2FirstCharge });
});
afterEach(() => stage.scene?.destroy());

test('all quests together are claimed by the first charge, even those that are done', () => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({});
  const tasks = new NewbieTasks();
  tasks.read({ Info: tasks.all.map(({ ID }) => ({ ID, Cnum: 1000, IsGot: Number(ID > 2) })) });
  Mgr.showWin1('Win1TaskNewbie', (_window, quests) => quests.setTaskInfo(tasks));
  clock.play(1);
  tapText('game_557', clock);
  clock.play(1);
  expect(Mgr.getWin2()?.getComponent(Offer)?.buy.extre?.()).toMatchObject({ taskid: [1, 2] });
  expect(server.take().map(([name]) => name)).not.toContain('BYTaskRewardReq');
});
