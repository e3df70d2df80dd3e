import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { finales } from '#views/fishing/bosses/finaleSteps';
import { HitPanel } from '#views/fishing/bosses/HitPanel';

/** What a beaten boss has struck for its catcher. */
export default prefab(HitPanel, ({ Node, Picture, Text }) => (
  <Node>
    <Picture bind="picture" />
    <Text bind="number" string="0" font="res/font/fishdeadlabel" size={50} />
    <Text bind="count" string="" font="res/font/bh2" size={72} y={6} />
  </Node>
));

export const sample = (root: EngineNode) => {
  const finale = finales[54];
  if (finale) root.getComponent(HitPanel)?.show(finale, { strikes: true, isCounted: true, blow: 4, isLast: false, from: 0, to: 96_000 });
};
