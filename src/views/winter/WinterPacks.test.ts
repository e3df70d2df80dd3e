/*
 * Tests that the packs page shows only what the server lists, and that a bonus card in the bag
 * adds to the gold of each pack.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ItemId } from '#rules/ItemId';
import jbjc from '../../../resources/Toast/jbjc';
import WinterPacks, { answers } from '../../../resources/Win1/winter/WinterPacks';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Toast/jbjc': jbjc });
});
afterEach(() => {
  // The bag isn't part of the scene, so the card has to be removed separately or it could reach
  // another test.
  BagData.clearData();
  stage.scene?.destroy();
});

test('shows the packs that the server lists, each with what the bonus card adds to its gold', async () => {
  const clock = ManualClock.install();
  playServer({ ...answers, DoubleDanInfoReq: () => ({ TeHuiGiftInfo: [{ ListID: 2 }, { ListID: 5 }] }) });
  // The card must be in the bag before the page is filled.
  BagData.setItemCnt(ItemId.BonusCard50, 1);
  const page = WinterPacks.instantiate();
  enterScene().node.addChild(page);
  await playOn(clock, 1);
  // Only the bonus texts are compared, one for each of the two listed packs.
  expect(textsOf(page).filter((text) => text.startsWith('+'))).toEqual(['+1M', '+11M']);
});
