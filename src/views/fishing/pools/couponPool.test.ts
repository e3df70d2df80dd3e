/*
 * Builds the real prefab of the coupon banner and checks which texts it shows for a pool below and
 * above its first stage.
 */
import { expect, test } from 'vitest';
import { enterScene, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { ManualClock } from '#engine/time/ManualClock';
import couponPool from '../../../../resources/Prefabs/room/couponPool';
import { ModuleFishCouponLotteryTip } from './ModuleFishCouponLotteryTip';

/**
 * With 1200 points the first stage is reached and 5000 is the next, so both names appear.
 */
const Config = [1000, 5000].map((AwardPool) => ({ AwardPool, Award: [] }));

test.each([
  ['an empty pool has reached nothing', 0, ['game_1567', 'game_369']],
  ['one at its first stage can be drawn from', 1200, ['game_1566', 'game_369', 'game_370']],
])('%s', (_what, AwardPool, said) => {
  ManualClock.install();
  PlayerRecord.replace({ PropInfo: [], CrabProp: [] });
  const node = couponPool.instantiate();
  enterScene().node.addChild(node);
  const tip = node.getComponent(ModuleFishCouponLotteryTip);
  tip?.refresh({ AwardPool, Config });
  // A pool of 0 equals the tip's initial value, so refresh() returns without opening the banner.
  tip?.handleNodeFishCouponTipShow(true);
  expect(textsOf(node).filter((text) => text.startsWith('game_'))).toEqual(said);
});
