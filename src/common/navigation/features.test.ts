/*
 * Calls the functions that open features and checks what the player gets: a window on layer 1, or
 * a toast in the scene. The windows are empty nodes, so only the choice made from the switches and
 * the VIP level is tested.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { showActivity, showDownApk, showWin1ChkIn } from './features';
import { getWin1 } from './windows';

const empty = { instantiate: () => new Node() };

beforeEach(async () => {
  await loadWindows({ 'Win1/Win1ChkIn': empty, 'Win1/Win1Activity': empty, 'Win1/Win1DownAPK': empty });
  // Level 2 lies on the border: `sign: 2` still lets the player in, `sign: 3` leads to the toast.
  PlayerRecord.setVipLevel(2);
  enterScene();
});
afterEach(() => {
  UserConfigData.SpreaderConfig = null;
  stage.scene?.destroy();
});

// A missing `act` has to count as 0, or the third row would open nothing. A missing address and
// the address 0 both become an empty text, which gives neither window nor toast.
test.each([
  [showWin1ChkIn, { sign: 2 }, 'Win1ChkIn', []],
  [showWin1ChkIn, { sign: 3 }, undefined, ['tip_30']],
  [showActivity, {}, 'Win1Activity', []],
  [showActivity, { act: 1 }, undefined, ['tip_35']],
  [showDownApk, {}, undefined, []],
  [showDownApk, { ClewDownUrl: 0 }, undefined, []],
  [showDownApk, { ClewDownUrl: 'https://app.example/game' }, 'Win1DownAPK', []],
  [showDownApk, { ClewDownUrl: 'Next week!' }, undefined, ['Next week!']],
])('%o opens its window or tells why not, with the switches %j', (show, switches, window, toasts) => {
  UserConfigData.SpreaderConfig = switches;
  show();
  expect([getWin1()?.name, textsOf(stage.scene)]).toEqual([window, toasts]);
});
