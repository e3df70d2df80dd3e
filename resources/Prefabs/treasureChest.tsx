import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { showSample } from '#views/fishing/prizes/showSample';
import { TreasureChest } from '#views/fishing/prizes/TreasureChest';

/** A caught treasure chest opens over its catcher's seat. */
export default prefab(TreasureChest, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="chest" src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" scale={0.8} />
    <Text bind="number" string="0" font="res/font/fishdeadlabel" size={56} y={130} active={false} />
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { score: 24_600 });
