/*
 * Checks both outcomes of “Claim All”: a cannon below 100 opens the first charge with the open
 * tasks, and one of 100 claims them one by one. Each case compares the offer's data and the
 * requests sent, so it also proves that the other path wasn't taken.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { NewbieTasks } from '#data/NewbieTasks';
import { PlayerRecord } from '#data/PlayerRecord';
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

test.each([
  ['leads to the first charge below a multiple of 100, even if some tasks are done', 90, { cannon: 90, taskid: [1, 2] }, []],
  ['claims all remaining tasks from a multiple of 100 on', 100, undefined, [1, 2]],
])('“Claim All” %s', async (_name, Cannon, offered, claimed) => {
  const clock = ManualClock.install();
  PlayerRecord.replace({ UserID: 7, Cannon, PropInfo: [], CrabProp: [] });
  enterScene();
  const server = playServer({ BYTaskRewardReq: () => ({ ChairID: 0 }) });
  const tasks = new NewbieTasks();
  // `IsGot` is 0 for IDs 1 and 2 and 1 for those above, which leaves exactly two tasks to claim.
  tasks.read({ Info: tasks.all.map(({ ID }) => ({ ID, Cnum: 1000, IsGot: Number(ID > 2) })) });
  Mgr.showWin1('Win1TaskNewbie', (_window, quests) => quests.setTaskInfo(tasks));
  clock.play(1);
  tapText('game_557', clock);
  clock.play(1);
  // Each answer needs a frame of its own.
  for (let i = 0; i < 5; i++) {
    // The window awaits each claim before it sends the next. Yielding here lets its code go on
    // between two steps of the clock; a loop without it would move the clock while that code
    // stands still.
    await Promise.resolve();
    clock.play(0.1);
  }
  const offer = Mgr.getWin2()?.getComponent(Offer);
  // With a cannon of 100 no offer opens, so the optional chain ends in the expected undefined.
  expect(offer?.buy.extre?.()).toEqual(offered);
  expect(server.take()).toEqual(claimed.map((ID) => ['BYTaskRewardReq', { ID }]));
});
