/*
 * Checks the amount that the way to the next VIP level asks for, on both sides of the threshold.
 * Each case sets the player's payments relative to the table's sum for level 3, builds the part
 * and reads the arguments of its last text.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { enterScene, loadWindows } from '#common/testing/scene';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { i18nMgr } from '#i18n/i18nMgr';
import { vipWay } from '../../../resources/Win1/VipPower/VipPowerShow';

beforeAll(async () => {
  // The missing pictures would be reported.
  reportErrorsTo(() => {});
  await loadTables();
  await loadWindows();
});

// Missing 3 gives 30 points. With 0 or 5 beyond the sum nothing is left to pay, so the code counts
// 1 instead, which gives 10 and never zero or less.
test.each([
  ['a part is missing', -3, 30],
  ['all is paid', 0, 10],
  ['more is paid, but the server has not raised the level yet', 5, 10],
])('the experience that is missing for the next level when %s', (_what, beyond, missing) => {
  PlayerRecord.replace({ VipLevel: 2, TotalRecharge: (FuncCfg.getVipData(3)?.Recharge ?? 0) + beyond, PropInfo: [], CrabProp: [] });
  const told = vi.spyOn(i18nMgr, '_getLabel');
  enterScene().node.addChild(vipWay(300).instantiate());
  // Only the last lookup is compared, so texts that were looked up earlier do not matter.
  expect(told).toHaveBeenLastCalledWith('tip_367', [missing, 3]);
  stage.scene?.destroy();
});
