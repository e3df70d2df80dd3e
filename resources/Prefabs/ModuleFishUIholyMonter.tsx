import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { BossPanel } from '#views/fishing/bosses/BossPanel';
import { ModuleFishUIholyMonter } from '#views/fishing/bosses/ModuleFishUIholyMonter';
import panel from './room/bossPanel';

/** The white tiger's panel. */
export default prefab(ModuleFishUIholyMonter, ({ Edge, Node, Use }) => (
  <Node>
    <Edge top={0} centerX={0}>
      <Use prefab={panel} bind="panel" />
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => {
  const shown = root.getComponentInChildren(BossPanel);
  // In its first frame, the panel finds no boss in the sea and hides itself, so this example shows it one frame later.
  shown?.scheduleOnce(() => {
    shown.showNode();
    shown.countTo('tip_240', 72);
    shown.showStrength(2.4);
    shown.tip('World Boss is about to leave');
  });
};
