/*
 * Holds the boss panel for the "lady" at the middle of the upper screen edge.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { BossInfoNode } from '#views/fishing/bosses/BossInfoNode';
import { BossPanel } from '#views/fishing/bosses/BossPanel';
import { bossPanel } from './room/bossPanel';

/**
 * Built once when the module loads, because the tag below takes a finished prefab.
 */
const panel = bossPanel('lady');

export default prefab(BossInfoNode, ({ Edge, Node, Use }) => (
  <Node>
    <Edge top={0} centerX={0}>
      <Use prefab={panel} bind="panel" />
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => {
  const shown = root.getComponentInChildren(BossPanel);
  // The panel sits inside the edge and not on the root, so it has to be searched for among the
  // children.
  shown?.showNode();
  shown?.countTo('tip_240', 48);
};
