/*
 * Opens the crit window against a played server and checks that a pushed crit makes the window
 * fetch its log again and show one more line.
 */
import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { ManualClock } from '#engine/time/ManualClock';
import Win1CoinCrit from '../../../resources/Win1/Win1CoinCrit';
import { Barrage } from './Barrage';

beforeAll(() => loadWindows({ 'Win1/Win1CoinCrit': Win1CoinCrit }));

test("a player's own crit is shown among the moving texts", () => {
  const clock = ManualClock.install();
  enterScene();
  // The reply closes over this array, so the later unshift() changes what the next log request
  // returns without a new server.
  const Log = ['Pearl,8111,2,1240000'];
  const server = playServer({ CriticalGiftLogResp: () => ({ Log }) });
  Mgr.showWin1('Win1CoinCrit');
  clock.play(1);
  const lines = () => Mgr.getWin1()?.getComponentInChildren(Barrage)?.lines.length;
  expect(lines()).toBe(1);
  Log.unshift('Own,8112,4,5460000');
  server.push('CriticalGiftScoreResp', { GoodsId: 8112, Multiple: 4, Score: 5_460_000 });
  clock.play(1);
  expect(lines()).toBe(2);
});
