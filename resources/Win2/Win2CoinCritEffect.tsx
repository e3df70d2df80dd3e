/*
 * Plays the opening of a chest in front of turning rays, with a blocker beneath everything. The
 * chest starts in its waiting animation, and both the multiplier and the rolling score start
 * inactive, so the view decides when each appears. The multiplier begins at x1.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Win2CoinCritEffect } from '#views/coinCrit/Win2CoinCritEffect';

/** The chest of a crit pack bursts open, and its gold is multiplied. */
export default prefab(Win2CoinCritEffect, ({ Blocker, Node, Rays, Rolling, Spine, Text }) => (
  <Node>
    <Blocker />
    <Rays width={900} y={-20} color={0xffe07a} />
    <Spine bind="chest" src="res/ani/coincrit/chest" play="waits" scale={1.5} y={-170} />
    <Node bindNode="counter" y={214} active={false}>
      <Text bind="multiple" string="x1" size={130} outline={0x7a2a06} outlineWidth={16} fade={0xffc62e} />
    </Node>
    <Rolling bind="score" size={72} outline={0x7a2a06} outlineWidth={10} fade={0xffe07a} y={-250} active={false} />
  </Node>
));

/**
 * Starts the effect with a multiplier of 4, a score of 24,000,000 and 200 stones as an extra
 * award. Both added scores are 0 here.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win2CoinCritEffect)?.init({
    GoodsId: 8113,
    Multiple: 4,
    Score: 24_000_000,
    AddScore1: 0,
    AddScore2: 0,
    Award: { Info: [{ ID: ItemId.Stone, Counts: 200 }] },
  });
