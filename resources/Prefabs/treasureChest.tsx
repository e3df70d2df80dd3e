import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { showSample } from '#views/fishing/prizes/showSample';
import { TreasureChest } from '#views/fishing/prizes/TreasureChest';

/** A caught treasure chest, which opens at the seat of the player who caught it. */
export default prefab(TreasureChest, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="chest" src="res/ani/newfishani/chestwin" play="waits" />
    <Node bindNode="plate" y={-132} active={false}>
      <Picture src="res/img/turnTable/zph3" scale={0.84} />
      <Text bind="number" string="0" font="res/font/jin25" size={52} y={3} width={320} height={62} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { score: 24_600 });
