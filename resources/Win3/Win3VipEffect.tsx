/*
 * Lays out the draw result as a shade, a turning halo drawn with additive blend, and an icon with
 * its count below and a large multiple to its right. The texts start empty, and sample hands the
 * view a result through setEffInfo.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Win3VipEffect } from '#views/vip/Win3VipEffect';

/** The result of the monthly VIP draw: the reward, and how many times it is paid. */
export default prefab(Win3VipEffect, ({ Node, Shade, Picture, Text }) => (
  <Node>
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" scale={1.3} parts={[turns(18)]} />
    <Picture bind="icon" scale={2} x={-110} y={20} />
    <Text bind="count" string="" size={44} outline={0x4a1a05} width={360} height={60} x={-110} y={-92} />
    <Text bind="multiple" string="" size={120} outline={0x6b0d10} fade={0xffd23e} width={240} height={140} x={130} />
  </Node>
));

/**
 * If root has no Win3VipEffect, the optional chain makes this do nothing.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win3VipEffect)?.setEffInfo({ Award: { Info: [{ ID: ItemId.Diamonds, Counts: 50 }] }, Multiple: 3 });
