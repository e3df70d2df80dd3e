/*
 * Opens the chest window with a countdown of 3 seconds and lets the time run out, so that the
 * window itself asks for the rewards. The played server refuses with a ResCode of 2, and the close
 * button must then be awake.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import window from '../../../../resources/Win1/Win1HSBX';

let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1HSBX': window });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => stage.scene?.destroy());

test('a player whose chest was paid while the connection was lost can close the window', async () => {
  playServer({ HuangShiBoxReceiveResq: () => ({ ResCode: 2 }) });
  Mgr.showWin1('Win1HSBX', (_window, chest) => chest.setWinInfo({ Award: { Info: [{ ID: 0, Counts: 7 }] }, LeftSeconds: 3 }));
  clock.play(1);
  tapText('game_1493', clock);
  // Six seconds in small steps: one of waiting after the tap, the reveal, then the ticks from 3 to
  // 0.
  for (let i = 0; i < 60; i++) {
    clock.play(0.1);
    await arrival();
  }
  expect(Mgr.getWin1()?.getChildByName('state2')?.getChildByName('closeBtn')?.awake).toBe(true);
});
