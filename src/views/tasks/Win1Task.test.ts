/*
 * Plays the task window against a fake server and a clock that is moved by hand. Each test opens
 * the window, taps texts as a player would, and then compares the messages sent, the score or the
 * texts on show. The game state, the player's record and the stage are shared between tests, so
 * the hooks set them up and reset them around each one.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import TaskDay, { answers } from '../../../resources/Win1/Task/TaskDay';
import TaskWeek from '../../../resources/Win1/Task/TaskWeek';
import Win1Task from '../../../resources/Win1/Win1Task';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Task': Win1Task, 'Win1/Task/TaskDay': TaskDay, 'Win1/Task/TaskWeek': TaskWeek });
});
beforeEach(() => {
  clock = ManualClock.install();
  // The tests compare the score with absolute sums, so it has to start from 0.
  PlayerRecord.setScore(0);
  enterScene();
  server = playServer({
    ...answers,
    TaskRewardInfo: ({ TaskID }) => ({ TaskID, Active: 92, Award: { ID: 0, Counts: 5000 } }),
    TaskRewardInfo_BY: ({ TaskID }) => ({ TaskID, Active: 92, Award: { ID: 0, Counts: 5000 } }),
    TaskActiveInfo: ({ ActiveID }) => ({ ActiveID }),
    WeekTaskGiftBoxAwardReq: ({ GiftBoxID }) => {
      const award = { Info: [{ ID: 0, Counts: 7 }] };
      return { GiftBoxID, RealAwards: award, CfgAwards: award };
    },
  });
});
afterEach(() => {
  // The game state outlives a test. Left at fishing, it would hide the weekly tab from the next
  // one.
  gamestate.changeState(GameState.unknown);
  clock.play(5);
  stage.scene?.destroy();
});

function open(): Node {
  Mgr.showWin1('Win1Task');
  clock.play(0.6);
  return Mgr.getWin1() as Node;
}
function tap(text: string): void {
  tapText(text, clock);
  clock.play(0.4);
}
/**
 * Flattens each message to its name and the values of its body, so `{ TaskID: 0 }` adds just 0 and
 * an empty body adds nothing. Taking the messages also removes them, which is why some tests call
 * this merely to drop what came before.
 */
const sent = () => server.take().map(([name, body]) => [name, ...Object.values(body)]);

test.each([
  ['numbers', (value: unknown) => value],
  ['texts', (value: unknown) => (typeof value === 'number' ? `${value}` : value)],
])(
  'the daily tasks are shown first: those that can be claimed, then those that are under way, then those that have been claimed; the server writes numbers as %s',
  (_how, write) => {
    // Each field of the answer is itself a JSON text. The replacer below visits its values at
    // every depth, so in the second case 30 is written as "30" while the structure stays the same.
    const told = Object.entries(answers.TaskInfo?.({} as never) ?? {});
    server.answers.TaskInfo = () =>
      Object.fromEntries(told.map(([field, json]) => [field, JSON.stringify(JSON.parse(`${json}`), (_key, value) => write(value))]));
    const texts = textsOf(open());
    const tasks = texts.filter((text) => text.startsWith('CfgTaskShow'));
    expect(tasks).toEqual(['CfgTaskShow0', 'CfgTaskShow102', 'CfgTaskShow7', 'CfgTaskShow103']);
    expect(sent()).toEqual([['TaskInfo']]);
  },
);

test.each([
  [GameState.notInFishing, 'TaskRewardInfo', 'tip_417,game_750'],
  [GameState.fishing, 'TaskRewardInfo_BY', 'tip_417'],
])('in state %i a claim is sent as %s and paid once, and the page is refreshed', (state, message, tabs) => {
  gamestate.changeState(state);
  const texts = new Set(textsOf(open()));
  expect(['tip_417', 'game_750'].filter((text) => texts.has(text)).join()).toBe(tabs);
  sent();
  const told = vi.spyOn(Mgr, 'alertTxt');
  tap('art_13');
  // The second tap must not congratulate again: a single `tip_333` is expected for both.
  tap('art_13');
  expect(told.mock.calls).toEqual([['tip_333']]);
  told.mockRestore();
  const toServer = sent().filter(([name]) => name !== 'RedundantResp');
  expect(toServer.slice(0, 2)).toEqual([[message, 0], ['TaskInfo']]);
});

test('a box opens when its points are reached, the fourth one is a pack that is sold, and a weekly box is paid once', () => {
  open();
  sent();
  tap('60');
  expect(sent()[0]).toEqual(['TaskActiveInfo', 3]);
  // The fake answer holds just the ActiveID, so these 15000 come from the awards the page already
  // knows for box 3.
  expect(PlayerRecord.Score()).toBe(15000);
  // The window with the awards has to close first.
  clock.play(4);
  sent();
  tap('80');
  expect(sent()).toEqual([]);
  tap('game_750');
  tap('100');
  expect(sent()).toContainEqual(['WeekTaskGiftBoxAwardReq', 2]);
  // The answer lists the same 7 as real and as configured awards. Only one may count: 15000 + 7 =
  // 15007, whereas adding both would give 15014.
  expect(PlayerRecord.Score()).toBe(15007);
});

test('a box is paid although the player has closed the window and opened it again before the answer came', () => {
  open();
  // A slow connection.
  server.answers = {};
  tap('60');
  Mgr.closeWin1();
  open();
  // This late reply belongs to the claim of the first window. Paying it once gives 15000; paying
  // it for both windows would give 30000.
  server.push('TaskActiveInfo', { ActiveID: 3 });
  expect(PlayerRecord.Score()).toBe(15000);
});

test.each([GameState.notInFishing, GameState.fishing])(
  'in state %i the button of a task that can be done in any sea leads to the room that suits the player',
  (state) => {
    const leaves = vi.spyOn(Mgr, 'quickGame').mockReturnValue();
    // Type 1 is the type whose button calls `Mgr.quickGame`, which is mocked here so that no room
    // is entered.
    const anywhere = JSON.stringify([{ ID: 0, Type: 1, Total: 100, Active: 30 }]);
    playServer({ TaskInfo: () => ({ TaskConfig: anywhere, ActiveConfig: '', TaskInfo: '' }) });
    gamestate.changeState(state);
    open();
    tap('tip_334');
    expect([Mgr.getWin1(), leaves.mock.calls.length]).toEqual([null, 1]);
    leaves.mockRestore();
  },
);
