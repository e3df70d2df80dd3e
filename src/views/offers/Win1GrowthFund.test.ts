/*
 * Opens the fund window with a scripted server, chooses the second fund, and follows it through
 * purchase and claim. The tests change the server's answers and then post the notice of a
 * successful payment, after which the window shows the new state. In Status, 0 is a step that can
 * be claimed, 1 one that can't yet, and 2 one already claimed.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import Win1GrowthFund, { answers } from '../../../resources/Win1/Win1GrowthFund';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
/** The states of the second fund's steps. */
let Status: number[];

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1GrowthFund': Win1GrowthFund });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ Score: 0, Cannon: 10_000, PropInfo: [], CrabProp: [] });
  enterScene();
  Status = [1, 1, 1, 1];
  // Keeps the first fund from the prepared answers, so that there are two funds and the tests have
  // to choose one.
  const all = answers.GrowthfundInfoResp?.({ Info: [] })?.Info ?? [];
  server = playServer({
    // Reads Status at each request, so a test can assign a new array and the next answer contains
    // it.
    GrowthfundInfoResp: () => ({ Info: [...all.slice(0, 1), { GoodsID: 7056, Status }] }),
    GrowthfundAwardReq: ({ AwardIndex = 0 }) => {
      // Steps count from 1 in the message, so AwardIndex 2 changes Status[1].
      Status[AwardIndex - 1] = 2;
      return { AwardIndex, Award: { Info: [{ ID: 0, Counts: 500 }] } };
    },
  });
  vi.spyOn(RecodeData, 'sendRecodeById').mockReturnValue();
  Mgr.showWin1('Win1GrowthFund');
  clock.play(0.8);
  tapText('fund_warrior', clock);
  clock.play(0.5);
});
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

const seen = () => textsOf(Mgr.getWin1());

test('a fund stays chosen after it was bought, and its steps can be claimed', () => {
  expect(vi.mocked(RecodeData.sendRecodeById).mock.calls).toEqual([[22]]);
  expect(seen()).not.toContain('art_13');
  // The cannon has reached the first step's multiple, but the fund isn't bought.
  expect(seen().filter((text) => text === 'tip_342' || text === 'tip_403')).toEqual(['tip_342', 'tip_403', 'tip_403']);
  // As if the fund had been bought: the second step is now the only one that can be claimed.
  Status = [2, 0, 1, 1];
  LNotificationCenter.postNotification(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS);
  clock.play(0.3);
  // Empties the list of requests, so that the claim is the first one found below.
  server.take();
  tapText('art_13', clock);
  clock.play(0.5);
  // The id shows that the second fund is still chosen after the refresh, and index 2 that the
  // right step was claimed.
  expect(server.take()[0]).toEqual(['GrowthfundAwardReq', { GoodsID: 7056, AwardIndex: 2 }]);
  expect(PlayerRecord.Score()).toBe(500);
  expect(seen()).not.toContain('art_13');
});

test('the window closes when nothing is left to claim', () => {
  // The answer has no funds at all, which must close the window.
  server.answers = { GrowthfundInfoResp: () => ({}) };
  LNotificationCenter.postNotification(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS);
  clock.play(1);
  expect(Mgr.getWin1()).toBeNull();
});
