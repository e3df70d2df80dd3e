/*
 * Opens the window with a server that answers with a single task of a stage, and checks the
 * stage's red point afterwards. The tables and the window are loaded once, while each row gets its
 * own clock and scene.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { enterScene, loadWindows } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { loveStages } from '#rules/love';
import Win1QiXiCG from '../../../resources/Win1/Win1QiXiCG';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1QiXiCG': Win1QiXiCG });
});
afterEach(() => stage.scene?.destroy());

// Status 0 means that the reward can be claimed, and a missing status has to be read the same way.
test.each([
  ['can be claimed', 0, true],
  ['can be claimed, even if the server leaves out zeros', undefined, true],
  ['is done', 2, false],
])('a stage keeps its red point while a task %s', (_what, TaskStatus, isLit) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ SCGetQiXiChuangGuanInfo: () => ({ Level: 1, TaskInfo: [{ TaskId: loveStages[0]?.tasks[0]?.id, TaskStatus }] }) });
  // The point is lit beforehand, so the row with the finished task shows that the window puts it
  // out.
  RedPointManager.productPointInfo('qixicg', true, 1);
  Mgr.showWin1('Win1QiXiCG');
  // Gives the window time to open and to handle the server's answer.
  clock.play(0.8);
  expect(RedPointManager.getRedState('qixicg', 1)).toBe(isLit);
});
