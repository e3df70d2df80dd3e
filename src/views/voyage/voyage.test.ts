/*
 * Plays a server with fixed answers to the voyage's pages and checks what they send and show: a
 * claim after a tap, the week asked for when a page is switched on again, and the single text left
 * after a refusal. Tables and windows are loaded once, while each test makes its own clock, server
 * and scene, in that order.
 */
import { beforeAll, expect, test } from 'vitest';
import { Pages } from '#common/forms/Pages';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import DaKa from '../../../resources/Win1/qhsd/ModuleQiHangShengDianDaKa';
import Pig from '../../../resources/Win1/qhsd/ModuleQiHangShengDianZhaoCaiJinBao';
import VoyageDeeds from '../../../resources/Win1/qhsd/VoyageDeeds';

const answers = {
  // Neither this day nor the task below carries a state. The first test needs the gap: the page
  // has to read a missing field as 0, which means claimable.
  CSQHSDSignInfo: () => ({ Days: 2, Info: [{ Day: 2, Stage: 1 }] }),
  CSBYCJInfo: () => ({}),
  CSBYCJTaskInfo: () => ({ TaskInfo: [{ Id: 2, Value: 2 }] }),
  CSZCJBInfo: () => ({ Can: true }),
};

beforeAll(async () => {
  await loadTables();
  await loadWindows();
  PlayerRecord.setCannon(300);
});

test.each([
  ['a day', DaKa, 'CSQHSDSign', { Day: 2, Category: 1 }],
  ['a deed', VoyageDeeds, 'CSBYCJCompleteTask', { Id: 2 }],
] as const)('%s can be claimed if the server leaves out its state, because that is 0', (_what, page, claim, body) => {
  const clock = ManualClock.install();
  const server = playServer(answers);
  enterScene().node.addChild(page.instantiate());
  clock.play(0.5);
  tapText('art_13', clock);
  expect(server.take()).toContainEqual([claim, body]);
});

test('the check-in asks for the week that is shown', () => {
  const clock = ManualClock.install();
  const server = playServer({ CSQHSDSignInfo: () => ({ Days: 9 }) });
  const page = DaKa.instantiate();
  enterScene().node.addChild(page);
  clock.play(0.5);
  // Pages are counted from 0, so this is the second week, which the request calls `Category` 2.
  page.getComponentInChildren(Pages)?.choose(1);
  // Switching the page off and on makes it ask again. Earlier requests are ignored by looking at
  // the last one only.
  page.active = false;
  page.active = true;
  expect(server.take().at(-1)).toEqual(['CSQHSDSignInfo', { Category: 2 }]);
});

test.each([
  ['a day', DaKa, 'art_13', 'tip_13'],
  ['the piggy bank', Pig, 'voyage_smash', 'game_1078'],
] as const)('if the server doesn’t pay %s, the player reads only that', async (_what, page, button, refusal) => {
  const clock = ManualClock.install();
  playServer({
    ...answers,
    CSQHSDSign: () => ({ ErrorCode: ErrorCodeType.QHDK_GetInfo_Failed }),
    CSZCJBGetGold: () => ({ ErrorCode: ErrorCodeType.QHSD_END }),
  });
  const opened = page.instantiate();
  enterScene().node.addChild(opened);
  clock.play(0.5);
  tapText(button, clock);
  await playOn(clock, 0.5);
  // Awards that haven't been shown yet would be shown now.
  opened.destroy();
  clock.play(0.5);
  // The page is destroyed by now, so an award that popped up late would add its texts here and
  // fail the test.
  expect(textsOf(stage.scene)).toEqual([refusal]);
});
