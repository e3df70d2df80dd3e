/*
 * Turns a greatly enlarged picture behind the beast. The beast's own picture has no source in the
 * layout, so the view has to supply one.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { YearBeast } from '#views/fishing/bosses/YearBeast';

/** The year beast jumps out of the deep. */
export default prefab(YearBeast, ({ Node, Picture }) => (
  <Node name="yearBeast">
    <Picture src="res/ui/fish_ui/u66" scale={5} parts={[turns(-8)]} />
    <Picture bind="picture" scale={1.8} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(YearBeast)?.init(1400);
