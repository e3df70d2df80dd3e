/*
 * Opens the forging window against a simulated server and a hand-driven clock, taps the forge
 * button, and checks what reaches the shop, the server and the player's stock. Each test fills the
 * player's record and materials before it opens the window, because the window reads both for its
 * costs and its checks. The clock is played on after opening and after tapping, so that answers
 * arrive before the expectations.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { templeMaterials } from '#rules/temple';
import Win1Temple from '../../../resources/Win1/Win1Temple';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Temple': Win1Temple });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

test.each([
  // Without enough materials, diamonds would be useless.
  [9, 0, 'is told', [0, 0]],
  [10, 0, 'can buy diamonds', [1, 0]],
  [10, 20, 'tries it', [0, 1]],
])('with %i of each material and %i diamonds a player who forges %s', (materials, diamonds, _what, result) => {
  PlayerRecord.replace({ Diamond: diamonds, TimeCannon: 1000, PropInfo: [], CrabProp: [] });
  for (const { item } of templeMaterials) BagData.setItemCnt(item, materials);
  server = playServer({
    TempleInfo: () => ({ LeftTimes: 3, Cannon: 1000 }),
    TempleUnlock: () => ({ Tag: 0, Cannon: 1000 }),
  });
  // Replaces the shop, so that calls are only counted. The button checks the materials first: 9 of
  // each stop there, while 10 of each without diamonds lead here.
  const shop = vi.spyOn(Mgr, 'showShop').mockReturnValue();
  Mgr.showWin1('Win1Temple');
  clock.play(0.8);
  tapText('ui_forge', clock);
  clock.play(0.4);
  // Opening the window sends TempleInfo too, so the attempts are picked out by name.
  const attempts = server.take().filter(([name]) => name === 'TempleUnlock');
  expect([shop.mock.calls.length, attempts.length]).toEqual(result);
});

test('an attempt costs the materials even if the window was closed before the answer', () => {
  PlayerRecord.replace({ Diamond: 100, TimeCannon: 1000, PropInfo: [], CrabProp: [] });
  for (const { item } of templeMaterials) BagData.setItemCnt(item, 10);
  // TempleUnlock has no handler here, which leaves its answer open until the push below.
  server = playServer({ TempleInfo: () => ({ LeftTimes: 3, Cannon: 1000 }) });
  Mgr.showWin1('Win1Temple');
  clock.play(0.8);
  tapText('ui_forge', clock);
  Mgr.closeWin1();
  clock.play(1);
  server.push('TempleUnlock', { Tag: 1, Cannon: 1500 });
  const [{ item }] = templeMaterials;
  // 100 - 20 diamonds and 10 - 10 materials remain, and Tag 1 raises the multiple from 1000 to
  // 1500.
  expect([PlayerRecord.Diamond(), BagData.getItemCnt(item), PlayerRecord.TimeCannon()]).toEqual([80, 0, 1500]);
});

// Tag 0 must keep the client from storing Cannon, whether it is left out, 0 or the present
// multiple.
test.each([{}, { Cannon: 0 }, { Cannon: 2000 }])('after an attempt that fails, the multiple stays, if the server sends %j', (told) => {
  PlayerRecord.replace({ Diamond: 100, TimeCannon: 2000, PropInfo: [], CrabProp: [] });
  for (const { item } of templeMaterials) BagData.setItemCnt(item, 10);
  server = playServer({ TempleInfo: () => ({ LeftTimes: 3, Cannon: 2000 }), TempleUnlock: () => ({ Tag: 0, ...told }) });
  Mgr.showWin1('Win1Temple');
  clock.play(0.8);
  tapText('ui_forge', clock);
  clock.play(0.4);
  expect([PlayerRecord.Diamond(), PlayerRecord.TimeCannon()]).toEqual([80, 2000]);
});
