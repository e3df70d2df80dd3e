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
import VipPowerShow from '../../../resources/Win1/VipPower/VipPowerShow';
import VipUpGift from '../../../resources/Win1/VipPower/VipUpGift';
import Win1VipPower from '../../../resources/Win1/Win1VipPower';

let clock: ManualClock;

beforeAll(async () => {
  // The missing pictures would be reported.
  reportErrorsTo(() => {});
  await loadTables();
  const pages = { 'Win1/VipPower/LuckyGift': LuckyGift, 'Win1/VipPower/VipPowerShow': VipPowerShow, 'Win1/VipPower/VipUpGift': VipUpGift };
  await loadWindows({ 'Win1/Win1VipPower': Win1VipPower, ...pages });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ VipLevel: 5, TotalRecharge: 1200, Score: 0, PropInfo: [], CrabProp: [] });
  enterScene();
});
afterAll(() => stage.scene?.destroy());

async function claimOn(tab: string): Promise<void> {
  Mgr.showWin1('Win1VipPower');
  await playOn(clock, 1);
  tapText(tab, clock);
  await playOn(clock, 1);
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
    VipGiftUpGainReq: () => ({ CfgAward: { Info: [{ ID: 0, Counts: 50_000 }] }, FinalAward: { Info: [{ Expire: 0 }] } }),
  });
  await claimOn('tip_324');
  expect(PlayerRecord.Score()).toBe(50_000);
});
