/*
 * Opens the window shortly before noon on a manual clock and lets the time pass without touching
 * anything. The button has to change by itself, which proves that the window keeps checking the
 * time.
 */
import { expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { ManualClock } from '#engine/time/ManualClock';
import Win1ontimeReward from '../../../resources/Win1/Win1ontimeReward';
import type { Win1ontimeReward as Script } from './Win1ontimeReward';

test('a player who waits for noon in the open window can claim when it comes', async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1ontimeReward': Win1ontimeReward });
  // Months count from 0, so 5 is June. The clock starts ten seconds before noon.
  const clock = ManualClock.install(new Date(2026, 5, 10, 11, 59, 50).getTime());
  enterScene();
  playServer({ getOntimeInfo: () => ({ IsReceive: false }) });
  Mgr.showWin1('Win1ontimeReward');
  clock.play(3);
  const face = () => (Mgr.getWin1()?.getComponent('Win1ontimeReward') as Script | null)?.getBtn.shown;
  const before = face();
  // After 3 seconds it is 11:59:53, and after 10 more it is 12:00:03.
  clock.play(10);
  expect([before, face()]).toEqual(['shut', 'claim']);
});
