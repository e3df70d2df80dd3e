/*
 * Covers two paths through the online rewards: a reward that falls due between two checks, and
 * claims that pay nothing. Both set the online time by hand and tap the claim button, so the state
 * of the cards comes from the window's own checks.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { ManualClock } from '#engine/time/ManualClock';
import Win2OnlineReward from '../../../resources/Win2/Win2OnlineReward';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win2/Win2OnlineReward': Win2OnlineReward });
});

test('a reward that has become due while the page was asleep can be claimed', () => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({ UprewardState: () => ({ AwardID: [] }), Getreward: () => ({ ResCode: 0, AwardScore: 1000 }) });
  PlayerRecord.setOnlineTime(290);
  Mgr.showWin2('Win2OnlineReward');
  clock.play(2);
  // The time jumps past the moment when the first reward falls due, so no check sees exactly zero
  // seconds left. The window has to notice it from the remaining time growing.
  PlayerRecord.setOnlineTime(340);
  clock.play(2);
  server.take();
  tapText('art_13', clock);
  clock.play(0.5);
  expect(server.take()).toContainEqual(['Getreward', { AwardID: 0 }]);
});

// Outcome 2 has a text of its own, and the other two share one.
test.each([
  [1, 'tip_853'],
  [2, 'tip_239'],
  [3, 'tip_853'],
])('a player whose claim brings nothing, with the outcome %i, reads %s', (ResCode, text) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ UprewardState: () => ({ AwardID: [] }), Getreward: () => ({ ResCode }) });
  const told = vi.spyOn(Mgr, 'alertTxt');
  PlayerRecord.setOnlineTime(340);
  Mgr.showWin2('Win2OnlineReward');
  clock.play(2);
  tapText('art_13', clock);
  clock.play(0.5);
  // Comparing the full list of calls also fails if a second message appears.
  expect(told.mock.calls).toEqual([[text]]);
  // Without this the next case would find the calls of this one in its list.
  told.mockRestore();
});
