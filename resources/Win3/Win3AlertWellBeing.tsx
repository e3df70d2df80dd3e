/*
 * Stacks three animations around a plate with the amount. The clam starts at once, opens a single
 * time and then stays in its idle loop. The burst and the coins start inactive, so they wait for
 * the view to turn them on, and neither repeats.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { Win3AlertWellBeing } from '#views/fishing/wins/Win3AlertWellBeing';

/** Shows a win with a clam, a chest and a fountain of gold, one after the other. */
export default prefab(Win3AlertWellBeing, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Picture src="res/ui/award/halo" blend="add" y={40} scale={1.3} parts={[turns(16)]} />
    <Spine bind="ani" src="res/ani/award/clam" play="open" loop={false} then="idle" y={64} scale={0.88} />
    <Spine bind="ani1" src="res/ani/award/burst" play="open" loop={false} y={-214} scale={0.84} active={false} />
    <Picture src="res/ui/award/plate" y={-244} scale={1.1} />
    <Text bind="label" string="0" font="res/font/dff" size={70} y={-246} />
    <Spine bind="ani2" src="res/ani/award/coins" play="fountain" loop={false} active={false} />
  </Node>
));

/**
 * Goes through init, as the label has only a 0 of its own.
 */
export const sample = (root: EngineNode) => root.getComponent(Win3AlertWellBeing)?.init(360000);
