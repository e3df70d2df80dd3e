import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { PlotBoss } from '#views/fishing/prizes/PlotBoss';
import { showSample } from '#views/fishing/prizes/showSample';

/** A beaten hero strikes for its catcher. */
export default prefab(PlotBoss, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="boss" y={-20} scale={0.76} />
    <Node bindNode="plotBossRecodeNode" y={-200}>
      <Picture bind="picture" />
      <Text bind="plotScore" string="0" font="res/font/jin25" size={38} y={20} width={290} height={50} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { kind: 4300, score: 240_000 });
