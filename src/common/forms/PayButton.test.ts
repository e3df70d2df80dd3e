/*
 * Drives a purchase that the player can't afford through the question it raises, as far as the tab
 * that the shop then opens on.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ItemId } from '#rules/ItemId';
import Win1Shop, { answers } from '../../../resources/Win1/Win1Shop';
import { getWin1 } from '../navigation/windows';
import { enterScene, loadWindows, tapText } from '../testing/scene';
import { playServer } from '../testing/server';
import { Pages } from './Pages';
import { canPay } from './PayButton';

let clock: ManualClock;
beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Shop': Win1Shop });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ Score: 5, Diamond: 5, PropInfo: [], CrabProp: [] });
  enterScene();
  playServer(answers);
});
afterEach(() => stage.scene?.destroy());

test("a player with too few diamonds is led to the shop's page with diamonds", () => {
  // Having exactly the price is enough, so 5 against 5 opens no question.
  expect(canPay([ItemId.Diamonds, 5])).toBe(true);
  // One is lacking, so this call also opens the question that is answered below.
  expect(canPay([ItemId.Diamonds, 6])).toBe(false);
  clock.play(1);
  tapText('game_1357', clock);
  clock.play(1);
  const pages = getWin1()?.getComponentInChildren(Pages);
  // `current` is -1 until a tab is chosen, which would give undefined here and fail the test.
  expect(pages?.tabs[pages.current]?.text).toBe('ui_shop_diamonds');
});
