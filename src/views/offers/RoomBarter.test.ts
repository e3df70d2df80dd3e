/*
 * Opens the shop of a room with a seated player, then tries an exchange that the server refuses
 * and an offer that is paid. Each test starts with a new room, 500 diamonds and the window already
 * open. Server answers are scripted, and the payment arrives as a message.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { ChargeResults } from '#common/charges/ChargeResults';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import Win2ExampleRechargeLN, { answers } from '../../../resources/Win2/Win2ExampleRechargeLN';
import { hear, openRoom, own, prepareRooms, sitDown } from '../fishing/testing/openRoom';

let clock: ManualClock;

beforeAll(async () => {
  // The missing pictures would be reported.
  reportErrorsTo(() => {});
  await prepareRooms({ 'Win2/Win2ExampleRechargeLN': Win2ExampleRechargeLN });
  ChargeResults.init();
});
beforeEach(async () => {
  const opened = openRoom({ Level: 3, ServerID: 103 }, 2000, 3);
  clock = opened.clock;
  opened.room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  // Enough to pass the window's own check, so that the refusal comes from the server.
  PlayerRecord.setDiamond(500);
  // The refusal also carries a balance of 0. If the window took it over, the player's 500 diamonds
  // would vanish from the display.
  playServer({ ...answers, GameLongnvConvertReq: () => ({ ResCode: 2, UserDiamond: 0 }) });
  Mgr.showWin2('Win2ExampleRechargeLN');
  await playOn(clock, 1);
});
afterAll(() => stage.scene?.destroy());

test('a refused exchange takes no diamonds', async () => {
  tapText('24', clock);
  await playOn(clock, 0.5);
  expect([PlayerRecord.Diamond(), textsOf(stage.scene).includes('tip_116')]).toEqual([500, true]);
});

test('a paid offer belongs to the seat at once, and is sold out', async () => {
  // Counts the sold-out marks, so the test can show that the payment adds exactly one.
  const sold = () => textsOf(Mgr.getWin2()).filter((text) => text === 'game_204').length;
  const before = sold();
  tapText('￥ 28', clock);
  hear('ChargeInGame', { Type: 15, UserID: own, CfgExpireAward: { Info: [{ ID: 0, Counts: 12_000_000 }] } });
  await playOn(clock, 6);
  // Nothing is sold out before, then the seat with index 0 owns offer 7022 and one mark is shown.
  expect([before, GameSceneData.getExampleRechargeType(0), sold()]).toEqual([0, [7022], 1]);
});
