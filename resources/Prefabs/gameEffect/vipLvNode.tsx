import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { VipWings } from '#views/fishing/effects/VipWings';

/** Wings and the VIP level of a player who has taken a seat. */
export default prefab(VipWings, ({ Node, Picture, Spine }) => (
  <Node name="vipLvNode">
    <Spine bindAll="wings" x={12} />
    <Spine bindAll="wings" x={-12} scale={[-1, 1]} />
    <Picture bind="badge" src="res/ui/fish_ui/vip7" y={18} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(VipWings)?.init(9);
