/*
 * Runs contests in a real room and feeds it server messages through hear(). Before each test a new
 * room is opened, the player sits down, and the window of the fishing kings is opened, so each
 * test starts with a window that a contest may replace. The tests then let time pass with opened()
 * and look at which window is on top. The record of the fishing kings is shared by all of them; a
 * new room resets it.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { textsOf } from '#common/testing/scene';
import { fishingKing } from '#data/room/contests';
import { stage } from '#engine/Stage';
import Win1FishingKingCAni from '../../../resources/Win1/Win1FishingKingCAni';
import Win1fishingKingC from '../../../resources/Win1/Win1fishingKingC';
import Win1fishingKingCResult from '../../../resources/Win1/Win1fishingKingCResult';
import matchResult from '../../../resources/Win1/Win1HuafeisaiResult';
import { BombMenu } from '../fishing/bombs/BombMenu';
import { hear, openRoom, prepareQuietRooms, prepareRooms, sitDown } from '../fishing/testing/openRoom';
import { Win1fishingKingC as KingWindow } from './Win1fishingKingC';
import { Win1HuafeisaiResult } from './Win1HuafeisaiResult';

let table: ReturnType<typeof openRoom>;

beforeAll(async () => {
  await prepareQuietRooms();
  await prepareRooms({
    'Win1/Win1FishingKingCAni': Win1FishingKingCAni,
    'Win1/Win1fishingKingC': Win1fishingKingC,
    'Win1/Win1fishingKingCResult': Win1fishingKingCResult,
    'Win1/Win1HuafeisaiResult': matchResult,
  });
});
beforeEach(async () => {
  table = openRoom();
  table.room.setParams({ UserID: 7, ServerID: 101 });
  sitDown();
  await opened(1);
  void Mgr.showWin1('Win1fishingKingC');
  // Confirms the starting point, as the tests rely on this window being open.
  expect(await opened()).toBe('Win1fishingKingC');
});
afterAll(() => stage.scene?.destroy());

/** Plays for some seconds and returns the name of the window that is open then. */
async function opened(seconds = 1): Promise<string | undefined> {
  // Time passes in small steps with a pause after each, so that pending loads and promises can
  // finish in between; one long step would leave them waiting. Ten sums of 0.1 stay just below 1,
  // so the default runs eleven steps.
  for (let passed = 0; passed < seconds; passed += 0.1) {
    table.clock.play(0.1, 30);
    await arrival();
  }
  return Mgr.getWin1()?.name;
}

test("a contest of the fishing kings is announced in place of the open window, and its button appears after the emblem, even if the last contest's end was missed", async () => {
  // This is the state after a missed end: the contest is long over, but its button still counts as
  // shown. If the begin message did not clear that, the button would not be revealed again.
  Object.assign(fishingKing, { until: 0, isShown: true });
  hear('FishKingCompeteBeginResp', { Status: 1, LeftTime: 600, TaskID: 103 });
  expect([await opened(), fishingKing.isShown]).toEqual(['Win1FishingKingCAni', false]);
  // Another window replaces the emblem before it has landed, and the button has to appear all the
  // same.
  void Mgr.showWin1('Win1fishingKingC');
  expect([await opened(), fishingKing.isShown]).toEqual(['Win1fishingKingC', true]);
});

test('the window of the fishing kings follows the ranking', async () => {
  const places = () => Mgr.getWin1()?.getComponent(KingWindow)?.ranks.list.count;
  hear('FishKingCompeteRankResp', { UserInfo: { ID: 2 }, RankList: [{ ID: 1 }, { ID: 2 }] });
  // Read before the second message, because places() looks at the live list. No time passes in
  // between, so the list has to follow each message at once.
  const before = places();
  hear('FishKingCompeteRankResp', { UserInfo: { ID: 2 }, RankList: [{ ID: 1 }, { ID: 2 }, { ID: 3 }] });
  expect([before, places()]).toEqual([2, 3]);
});

test('results replace the open window, unless it is a game or shows a prize, and come one after the other', async () => {
  // Both results are queued before either can be shown.
  for (const ID of [1, 0]) hear('FishKingCompeteResultResp', { UserInfo: { ID }, RankList: [] });
  expect(await opened(3)).toBe('Win1fishingKingCResult');
  const first = Mgr.getWin1();
  await opened(5);
  // Compares the node itself, since both results open a window of the same name.
  expect(Mgr.getWin1()).toBe(first);
  // With no window open, a paused cannon alone holds back the second result. The returned function
  // ends the pause.
  const goOn = table.room.room.cannon.pause('a game');
  Mgr.closeWin1();
  expect(await opened(5)).toBeUndefined();
  // The prize opens before the game ends, so that there is no free moment in which the second
  // result could slip in.
  Mgr.showWin3AlertDrop([{ ID: 0, Counts: 5 }], null, false);
  goOn();
  expect(await opened()).toBeUndefined();
  Mgr.closeWin3();
  expect(await opened(5)).toBe('Win1fishingKingCResult');
});

test('items that a match brings appear in the room at once', async () => {
  // Type and UserValue both have to be set, or the message counts as a mere change of the ranking
  // and brings no items.
  hear('PhoneBillRankResp', { Type: 1, UserValue: 5, UserRankAward: { Info: [{ ID: 10016, Counts: 3 }] } });
  await opened(2);
  expect(table.room.node.getComponentInChildren(BombMenu)?.total.string).toBe('3');
});

test("a match's result shows the player's own place, even if the ranking only names others", async () => {
  Mgr.closeWin1();
  // The rivals get the user IDs 91 and 92 while the player is 7, so 34 and 77 can only come from
  // UserRank and UserValue.
  const Info = [1, 2].map((ID) => ({ ID, UserID: 90 + ID, NickName: `Rival${ID}`, Integral: 500 }));
  hear('PhoneBillRankResp', { Type: 1, Info, UserRank: 34, UserValue: 77 });
  expect(await opened(3)).toBe('Win1HuafeisaiResult');
  const own = Mgr.getWin1()?.getComponent(Win1HuafeisaiResult)?.ranks;
  expect(textsOf(own?.node ?? null)).toEqual(expect.arrayContaining(['34', '77']));
});
