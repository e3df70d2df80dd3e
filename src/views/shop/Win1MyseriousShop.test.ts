/*
 * Tests how the window of bargains turns the server's descriptions into titles and numbers, and
 * where it shows the extra of a bonus card. Each test gets a new clock, an empty player record and
 * a new scene. The bag is emptied afterwards, so that a card from one test can't change the
 * numbers in the next.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { getWin1, showWin1 } from '#common/navigation/windows';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ItemId } from '#rules/ItemId';
import jbjc from '../../../resources/Toast/jbjc';
import Win1MyseriousShop, { answers } from '../../../resources/Win1/Win1MyseriousShop';

let clock: ManualClock;
beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1MyseriousShop': Win1MyseriousShop, 'Toast/jbjc': jbjc });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ PropInfo: [], CrabProp: [] });
  enterScene();
  playServer(answers);
});
afterEach(() => {
  BagData.clearData();
  stage.scene?.destroy();
});

test('a bonus card’s extra is shown for gold, and for nothing else', async () => {
  BagData.addItemCnt(ItemId.BonusCard30, 1);
  showWin1('Win1MyseriousShop');
  await playOn(clock, 2);
  // The whole list is compared, so a second text with a plus on any other goods would fail the
  // test.
  expect(textsOf(getWin1()).filter((text) => text.startsWith('+'))).toEqual(['+960K']);
});

// "3,200" and "50万" are mere numbers, so the title comes from the item table; 50 × 10,000 is shown
// as 500K. "金币×700" has other characters and stays the title, while 700 is read out of it.
test.each([
  ['3,200', ['CfgItem1410', '3.2K']],
  ['50万', ['CfgItem1410', '500K']],
  ['金币×700', ['金币×700', '700']],
])('goods that the server describes as %s have the title and the number %j', async (words, shown) => {
  // Replaces the usual answers before the window asks. `packOf` needs at least six entries, or it
  // leaves the bargain out.
  playServer({
    MysticalShopInfoResp: () => ({ Info: [{ GoodsID: 5501, LeftTimes: 1, Describe: JSON.stringify([0, words, '', '', 6, 1]) }] }),
  });
  showWin1('Win1MyseriousShop');
  await playOn(clock, 2);
  expect(textsOf(getWin1())).toEqual(expect.arrayContaining(shown));
});
