/*
 * Opens the window for different rooms and cannon multiples and compares the goods on its button
 * with the expected offer. Where no offer fits, the window closes itself, and that counts as
 * undefined.
 */
import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { ManualClock } from '#engine/time/ManualClock';
import Win1BreakBag from '../../../resources/Win1/Win1BreakBag';
import type { Win1BreakBag as Script } from './Win1BreakBag';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1BreakBag': Win1BreakBag });
});

test.each([
  ['by', 3, 4000, 7046],
  ['by', 1, 10, 7044],
  ['temple', 2, 12_000, 7050],
  ['mouse', 1, 1000, 7045],
  // A multiple between two rows of the table, and a room without rows, have no offer.
  ['by', 3, 5800, undefined],
  ['hunter', 1, 10, undefined],
])('in %s %i a player who fires with %i is offered %s', (GameName, Level, multiple, goods) => {
  const clock = ManualClock.install();
  enterScene('ViewFishing');
  GameSceneData.cacheRoomInfo({ GameName, Level });
  let offer: Script | undefined;
  Mgr.showWin1('Win1BreakBag', (_window, script) => {
    offer = script;
    // Replaces the multiple read from the player's seat. It must be set before onLoad, which looks
    // for the offer only once.
    script.multiple = multiple;
  });
  clock.play(0.5);
  // A closed window is no longer valid, so its button isn't read.
  expect(offer?.isValid ? offer.buy.goods : undefined).toBe(goods);
});
