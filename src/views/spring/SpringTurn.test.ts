/*
 * Plays through the festival window with the wheel: its red point, skipping turns, leaving during
 * a turn, and the end of the festival. Each test gets a new clock, scene and server. The server
 * keeps festival 107 open and answers every turn with a count of 7, so a "7" in the third window
 * means that the prize is shown.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { Button } from '#engine/controls/Button';
import { Toggle } from '#engine/controls/Toggle';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import redPointPre from '../../../resources/Toast/redPointPre';
import SpringTurn, { answers } from '../../../resources/Win1/spring/SpringTurn';
import Win1ActivityQLSF from '../../../resources/Win1/Win1ActivityQLSF';

let clock: ManualClock;
/**
 * Kept so that a test can push messages or change an answer while the window is open.
 */
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Toast/redPointPre': redPointPre,
    'Win1/Win1ActivityQLSF': Win1ActivityQLSF,
    'Win1/spring/SpringTurn': SpringTurn,
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  server = playServer({
    ...answers,
    // The wide span keeps the festival running until a test replaces this answer.
    DoubleDanTimeListResp: () => ({ Info: [{ ID: 107, StartTime: 0, EndTime: 2 ** 32 }] }),
    NianShouTurnTableTurnReq: () => ({
      ResCode: 0,
      ResID: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
      CfgAward: { Info: [{ ID: 0, Counts: 7 }] },
    }),
  });
});
afterEach(() => {
  // Gives whatever is still moving five more seconds before its scene is destroyed.
  clock.play(5);
  stage.scene?.destroy();
});

const play = (seconds: number) => playOn(clock, seconds);

test('the wheel has a red point as long as something can be claimed there', async () => {
  RedPointManager.init();
  await play(0.1);
  Mgr.showWin1('Win1ActivityQLSF');
  await play(1);
  // The tab is found by the name of its node, and its last child is taken to be the red point.
  const tab = Mgr.getWin1()
    ?.getComponentsInChildren(Toggle)
    .find(({ node }) => node.name === 'tab1');
  // No time is played between the push and the look, so the point has to follow the message at
  // once.
  const waits = (State: number) => {
    server.push('ActivityRedDotResp', { ActivityState: [{ ID: 107, State }] });
    return tab?.node.children.at(-1)?.active;
  };
  // The order counts: the point has to appear first, so that the second push shows that it goes
  // away again.
  expect([waits(1), waits(0)]).toEqual([true, false]);
});

test('a player can skip the rest of ten turns', async () => {
  Mgr.showWin1('Win1ActivityQLSF');
  await play(1);
  tapText('tip_395', clock);
  await play(2);
  // The prize mustn't be there yet after two seconds. Otherwise the tap below would have nothing
  // to skip, and the test would prove nothing.
  expect(textsOf(Mgr.getWin3())).toEqual([]);
  tapText('game_1132', clock);
  await play(1);
  expect(textsOf(Mgr.getWin3())).toContain('7');
});

test('a player who leaves while the wheel is turning sees the prize', async () => {
  Mgr.showWin1('Win1ActivityQLSF');
  await play(1);
  tapText('tip_394', clock);
  await play(0.5);
  const buttons = Mgr.getWin1()?.getComponentsInChildren(Button) ?? [];
  // If no awake close button is found, nothing is tapped, and the check for a closed window fails.
  buttons.find(({ node }) => node.name === 'closeBtn' && node.awake)?.tap();
  await play(1);
  expect([Mgr.getWin1(), textsOf(Mgr.getWin3()).includes('7')]).toEqual([null, true]);
});

test('when the festival ends at midnight, its window closes and says why, but a player who is turning the wheel sees the prize first', async () => {
  Mgr.showWin1('Win1ActivityQLSF');
  await play(2);
  tapText('tip_394', clock);
  await play(1);
  // The end now lies in the past. The answer has to change before the notification goes out, so
  // that a new request learns of the end.
  server.answers.DoubleDanTimeListResp = () => ({ Info: [{ ID: 107, StartTime: 0, EndTime: 1 }] });
  LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
  await play(2);
  // The wheel's button is still there, so the turn in progress has kept the window open.
  expect(textsOf(Mgr.getWin1())).toContain('tip_394');
  tapText('game_1132', clock);
  await play(1);
  expect(textsOf(Mgr.getWin3())).toContain('7');
  // The festival window goes only after the prize has been closed. Then the reason is the only
  // text left in the whole scene.
  Mgr.closeWin3();
  await play(2);
  expect([Mgr.getWin1(), textsOf(stage.scene)]).toEqual([null, ['tip_60']]);
});
