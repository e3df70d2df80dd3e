/*
 * Walks through the shop window's two main tabs and on to the window behind its "more" button,
 * with a played server and a clock that is moved by hand. Tables and windows load before the test,
 * and the clock is installed before the scene is entered. After each tap some time is played
 * before texts are read.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { sample } from '../../../resources/Win1/Bag/BagItems';
import ShopGifts from '../../../resources/Win1/Shop/ShopGifts';
import ShopLooks from '../../../resources/Win1/Shop/ShopLooks';
import ShopMall, { answers } from '../../../resources/Win1/Shop/ShopMall';
import Win1Shop from '../../../resources/Win1/Win1Shop';
import Win2ShopMore from '../../../resources/Win2/Win2ShopMore';

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1Shop': Win1Shop,
    'Win1/Shop/ShopMall': ShopMall,
    'Win1/Shop/ShopGifts': ShopGifts,
    'Win1/Shop/ShopLooks': ShopLooks,
    'Win2/Win2ShopMore': Win2ShopMore,
  });
});
afterEach(() => stage.scene?.destroy());

test('the shop has separate tabs for gold and diamonds and for packs, and leads to cannons and wings', () => {
  const clock = ManualClock.install();
  enterScene();
  playServer(answers);
  sample();
  const pages = ['ui_shop_gold', 'ui_shop_diamonds', 'ui_shop_daily', 'ui_shop_weekly'];
  // Plays a second first, so that the window can open or change its pages. The result follows the
  // order of this list, not the order on the screen.
  const shown = () => {
    clock.play(1);
    const texts = textsOf(Mgr.getWin1());
    // The text of the free weekly pack is looked for too, so the test fails if it turns up under
    // gold and diamonds.
    return [...pages, 'ui_shop_weekly_free'].filter((text) => texts.includes(text));
  };
  Mgr.showShop(4);
  expect(shown()).toEqual(['ui_shop_daily', 'ui_shop_weekly', 'ui_shop_weekly_free']);
  tapText('new101', clock);
  expect(shown()).toEqual(['ui_shop_gold', 'ui_shop_diamonds']);
  tapText('game_1642', clock);
  expect(shown()).toEqual(['ui_shop_daily', 'ui_shop_weekly', 'ui_shop_weekly_free']);
  tapText('ui_shop_more', clock);
  clock.play(1);
  expect(textsOf(Mgr.getWin2())).toContain('CfgCannonAndWing1026');
});
