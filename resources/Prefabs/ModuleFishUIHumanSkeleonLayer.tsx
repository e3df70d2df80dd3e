import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIHumanSkeleonLayer } from '#views/fishing/pools/ModuleFishUIHumanSkeleonLayer';
import { poolNumber, smallPoolNumber } from './room/rows';

/** The Rock Star's pool; a tap tells who has won it before. */
export default prefab(ModuleFishUIHumanSkeleonLayer, ({ Growing, Node, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="skeleton"
      title="art_90"
      small={<Growing bindAll="numbers" {...smallPoolNumber} />}
      click="onDetailBtnClicked"
    >
      <Growing bindAll="numbers" {...poolNumber} />
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIHumanSkeleonLayer);
  layer?.panel.come();
  layer?.show({ Pool: 6_340_000 });
};
