/*
 * Builds a top panel whose pool number exists twice, as `small` and as the panel's content. Both
 * are bound to `numbers`, so a new pool has to reach each entry of that list. The hint above the
 * number is fixed text that the layer has no binding for.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIHumanSkeleonLayer } from '#views/fishing/pools/ModuleFishUIHumanSkeleonLayer';
import { comesUp, outline, poolNumber, smallPoolNumber } from './room/rows';

/** The panel with the Rock Star's pool. A tap shows who has won it before. */
export default prefab(ModuleFishUIHumanSkeleonLayer, ({ Frame, Growing, Node, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="skeleton"
      title="art_90"
      small={<Growing bindAll="numbers" {...smallPoolNumber} />}
      click="onDetailBtnClicked"
    >
      <Growing bindAll="numbers" {...poolNumber} />
      <Node y={41} parts={[comesUp]}>
        <Frame look="tip" width={290} height={40} />
        <Text text="game_1171" size={22} outline={outline} width={268} height={30} />
      </Node>
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIHumanSkeleonLayer);
  // Brings the panel in first, then hands over the pool.
  layer?.panel.come();
  layer?.show({ Pool: 6_340_000 });
};
