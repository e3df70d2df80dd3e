/*
 * Runs the fortune page in a scene against a played server and a manual clock, taps the first buy
 * button and compares the request that goes out.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { BuyButton } from '#common/forms/BuyButton';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import fortune, { answers } from '../../../resources/Win1/moon/ModuleHHYYZhongQiuYingFu';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});
// Game state and stage are shared, so both are reset for the next test.
afterEach(() => {
  gamestate.changeState(GameState.notInFishing);
  stage.scene?.destroy();
});

test('the server learns for which day of the fortune a pack is bought, because several days sell the same packs', async () => {
  const clock = ManualClock.install();
  PlayerRecord.replace({ UserID: 7, SMoney: 10_000, PropInfo: [], CrabProp: [] });
  gamestate.changeState(GameState.fishing);
  const server = playServer(answers);
  const page = fortune.instantiate();
  enterScene().node.addChild(page);
  await playOn(clock, 1);
  // Takes the requests the page made while loading, so that the last check sees only the purchase.
  server.take();
  page.getComponentsInChildren(BuyButton)[0]?.onTap({} as never);
  // The page starts on day 1, so the 3 shows that the day from the server was used.
  expect(server.take()).toEqual([['ChargeInGame', { GoodsID: 8508, Params: [3] }]]);
});
