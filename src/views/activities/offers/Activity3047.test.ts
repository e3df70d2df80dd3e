/*
 * Plays the treasure activity in its real window against a scripted server and a clock moved by
 * hand. Each test opens the window, taps the free turn and lets time pass. The first follows the
 * texts through a whole turn, and the second checks the balance after a refusal.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import type { Answers } from '#network/testing/Answers';
import activity3047 from '../../../../resources/Win1/Activity/activity3047';
import Win1Activity from '../../../../resources/Win1/Win1Activity';

const list: Answers = {
  ActivityList: () => ({ Info: [{ ActivityID: 3047, ActivityName: 'treasure', Sort: 1 }] }),
  ActivityFinish: () => ({ FinishID: [] }),
};
let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Activity': Win1Activity, 'Win1/Activity/activity3047': activity3047 });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => stage.scene?.destroy());

test('the reels stop one after the other; then the pack and its price are shown, until no pack is left today', async () => {
  // The info answer below reads this variable at each request, so changing it later changes what
  // the page is told.
  let LeftBuyTimes = 1;
  const found = { SMoney: 300, Addition: 100, GoodsID: 8232 };
  playServer({
    ...list,
    HongYunBaoZangInfoResp: () => ({ LeftBuyTimes, FreeTimes: 1 }),
    HongYunBaoZangSeekResp: () => found,
  });
  Mgr.showWin1('Win1Activity');
  const pass = async (seconds: number) => {
    await playOn(clock, seconds);
    const texts = textsOf(Mgr.getWin1());
    // In this order: the gold for the price, the gold with the bonus, the unknown price of a pack,
    // and the text for a day with none left.
    return ['3,000,000', '6,000,000', '??', 'tip_130'].map((text) => texts.includes(text));
  };
  expect(await pass(2)).toEqual([false, false, true, false]);
  tapText('treasure_free', clock);
  const told = [];
  for (const seconds of [5.5, 1, 3.5, 1, 1]) {
    told.push(await pass(seconds));
    expect(textsOf(Mgr.getWin1())).not.toContain('treasure_free');
    // While a reel turns, none can be locked, so that nothing is paid for.
    if (told.length === 1) tapText('20', clock);
  }
  // The checks come about 5.5, 6.5, 10, 11 and 12 seconds after the tap. The first reel stops at
  // 6, the second at 9.5, the total appears at 10.5 and the pack at 11.5.
  expect(told).toEqual([
    [false, false, true, false],
    [true, false, true, false],
    [true, false, true, false],
    [true, true, true, false],
    [true, true, false, false],
  ]);
  expect(textsOf(stage.scene)).not.toContain('game_1357');
  // The page has to notice this within three seconds, without another tap. The new answer names no
  // pack, so the amounts vanish too.
  LeftBuyTimes = 0;
  expect(await pass(3)).toEqual([false, false, false, true]);
});

test('a hunt that the server refuses takes no diamonds', async () => {
  playServer({
    ...list,
    HongYunBaoZangInfoResp: () => ({ LeftBuyTimes: 1, FreeTimes: 1 }),
    // The refusal carries a balance of 0, which must not replace the 500 diamonds set below.
    HongYunBaoZangSeekResp: () => ({ ResCode: 1, UserDiamond: 0 }),
  });
  PlayerRecord.setDiamond(500);
  Mgr.showWin1('Win1Activity');
  await playOn(clock, 2);
  tapText('treasure_free', clock);
  await playOn(clock, 1);
  expect(PlayerRecord.Diamond()).toBe(500);
});
