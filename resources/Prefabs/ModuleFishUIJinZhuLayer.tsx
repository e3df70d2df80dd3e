/*
 * Builds a top panel around one growing pool number, given once as `small` and once as content,
 * both bound to `numbers`. A tap calls `showRule` on the layer.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIJinZhuLayer } from '#views/fishing/pools/ModuleFishUIJinZhuLayer';
import { poolNumber, smallPoolNumber } from './room/rows';

/** The panel with the golden pigs' pool. A tap explains how their reels pay. */
export default prefab(ModuleFishUIJinZhuLayer, ({ Growing, Node, TopPanel }) => (
  <Node>
    <TopPanel bind="panel" look="pig" title="game_863" small={<Growing bindAll="numbers" {...smallPoolNumber} />} click="showRule">
      <Growing bindAll="numbers" {...poolNumber} />
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIJinZhuLayer);
  // The panel comes before it gets its pool of 18,420,000.
  layer?.panel.come();
  layer?.show({ Pool: 18_420_000 });
};
