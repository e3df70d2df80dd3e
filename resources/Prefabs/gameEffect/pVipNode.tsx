/*
 * Lines up a VIP badge, the player's name and a fixed announcement on a stretched lamp with a
 * crown above it.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { VipEnter } from '#views/fishing/effects/VipEnter';

/**
 * Shared by the name and the announcement, so that both have the same edge on the lamp.
 */
const outline = 0x2f0d68;

/** Announces a VIP player. */
export default prefab(VipEnter, ({ Node, Picture, Text }) => (
  <Node name="pVipNode">
    <Picture src="res/ui/room/vip_lamp" sliced={[130, 20, 130, 20]} width={640} height={84} />
    <Picture src="res/ui/room/vip_lamp_crown" y={44} />
    <Picture bind="badge" src="res/ui/fish_ui/vip7" x={-170} />
    <Text bind="nameLabel" string="" size={28} color={0xffe37a} outline={outline} width={210} height={40} x={-20} />
    <Text text="art_109" size={26} outline={outline} width={170} height={38} x={170} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(VipEnter)?.init(9, 'Captain Coral');
