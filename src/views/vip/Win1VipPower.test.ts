/*
 * Plays the VIP window's tabs against a scripted server and a clock that is moved by hand. Each
 * test first sets the server's replies, then opens a tab, and checks the texts on the stage, the
 * player's record or the requests sent. The replies leave out fields on purpose, to check the
 * defaults.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import LuckyGift from '../../../resources/Win1/VipPower/LuckyGift';
import VipGift from '../../../resources/Win1/VipPower/VipGift';
import VipPowerShow from '../../../resources/Win1/VipPower/VipPowerShow';
import VipUpGift from '../../../resources/Win1/VipPower/VipUpGift';
import Win1VipPower from '../../../resources/Win1/Win1VipPower';

let clock: ManualClock;

beforeAll(async () => {
  // The missing pictures would be reported.
  reportErrorsTo(() => {});
  await loadTables();
  await loadWindows({
    'Win1/Win1VipPower': Win1VipPower,
    'Win1/VipPower/LuckyGift': LuckyGift,
    'Win1/VipPower/VipGift': VipGift,
    'Win1/VipPower/VipPowerShow': VipPowerShow,
    'Win1/VipPower/VipUpGift': VipUpGift,
  });
});
// Each test starts with a new clock, a fresh scene and a Score of 0, so nothing carries over from
// the test before.
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ VipLevel: 5, TotalRecharge: 1200, Score: 0, PropInfo: [], CrabProp: [] });
  enterScene();
});
afterAll(() => stage.scene?.destroy());

/**
 * Time has to pass after showing the window, so that the tab's text is there to be tapped, and
 * again for the page behind the tab.
 */
async function open(tab: string): Promise<void> {
  Mgr.showWin1('Win1VipPower');
  await playOn(clock, 1);
  tapText(tab, clock);
  await playOn(clock, 1);
}

/**
 * The replies must be set before this is called, because it both opens the page and claims.
 */
async function claimOn(tab: string): Promise<void> {
  await open(tab);
  tapText('tip_329', clock);
  await playOn(clock, 1);
}

test('players without a right to the monthly draw are told so, also by a server that leaves out zeros', async () => {
  playServer({ VipMonthBagInfoResp: () => ({}) });
  await claimOn('tip_326');
  expect(textsOf(stage.scene)).toContain('tip_335');
});

test("a level's gift is paid if the server tells no more of it than when it expires", async () => {
  playServer({
    VipGiftRecordResp: () => ({}),
    // The amount stands only in CfgAward, while the entry in FinalAward has just an expiry. The
    // 50,000 must therefore survive the combination of both lists.
    VipGiftUpGainReq: () => ({ CfgAward: { Info: [{ ID: 0, Counts: 50_000 }] }, FinalAward: { Info: [{ Expire: 0 }] } }),
  });
  await claimOn('tip_324');
  expect(PlayerRecord.Score()).toBe(50_000);
});

// The first case sends 90,000, a duration. The second sends 1,800,090,000, a moment 90,000 seconds
// after the clock's 1,800,000,000. Both must lead to the same text.
test.each([
  ['the seconds that are left', 0],
  ['the moment', 1_800_000_000],
])('the packs show how long they are sold if the server sends %s', async (_form, now) => {
  // Replaces the clock from beforeEach, since the second form only makes sense at a known time.
  // The clock takes milliseconds, the server's value is in seconds.
  clock = ManualClock.install(1_800_000_000_000);
  playServer({ VipGiftBagInfoResp: () => ({ Countdown: now + 90_000 }) });
  await open('tip_325');
  expect(textsOf(stage.scene)).toContain('tip_331\ncommon_18');
});

test('while no packs are planned, the page asks for them only once a second', async () => {
  const server = playServer({ VipGiftBagInfoResp: () => ({}) });
  await open('tip_325');
  // Drops the requests made while opening, so that only those of the next five steps are counted.
  server.take();
  await playOn(clock, 5);
  expect(server.take().filter(([name]) => name === 'VipGiftBagInfoResp').length).toBeLessThan(6);
});
