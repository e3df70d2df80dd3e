/*
 * Puts the real coin bonus prefab into a scene and compares its percentage and its number of
 * source lines with the game's tables, which are loaded once for all rows.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { enterScene } from '#common/testing/scene';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import coinBonus from '../../resources/Prefabs/coinBonus';
import { JinBiJiaCheng } from './JinBiJiaCheng';

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  await loadTables();
  CannonData.init();
});

// At VIP 5 the level alone gives 4%, and wing 10321 raises that to 12%, so it adds 8. The first
// two rows have a single source line each, and the closing hint makes it two.
test.each([
  [2, [], '+0%', 2],
  [5, [], '+4%', 2],
  [5, [10321], '+12%', 2],
  [13, [10321, 10316], '+11%', 2],
])('at VIP %i with the wings %j, the coin bonus is %s', (VipLevel, wings, percent, lines) => {
  // Level and bag are shared by all rows, so each starts from an empty state.
  PlayerRecord.replace({ VipLevel: 0, PropInfo: [], CrabProp: [] });
  BagData.clearData();
  const bonus = coinBonus.instantiate();
  enterScene('ViewMain').node.addChild(bonus);
  PlayerRecord.setVipLevel(VipLevel);
  for (const wing of wings) BagData.setItemCnt(wing, 1);
  // The prefab is already enabled, so this makes it calculate again with the wings just added.
  LNotificationCenter.postNotification(NotifyKey.ON_COIN_BUFF);
  const script = bonus.getComponent(JinBiJiaCheng);
  expect([script?.addLab.string, script?.getAddtip().length]).toEqual([percent, lines]);
});
