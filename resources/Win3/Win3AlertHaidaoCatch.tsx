/*
 * Plays the catch once and then keeps the pirate hanging, above a plate with the amount. The burst
 * starts inactive and is bound, so the view decides when it plays.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win3AlertHaidaoCatch } from '#views/fishing/wins/Win3AlertHaidaoCatch';

/** Shows that the pirate captain is caught, and what he pays. */
export default prefab(Win3AlertHaidaoCatch, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine src="res/ani/award/pirate" play="catch" loop={false} then="hang" y={110} scale={1.15} />
    <Spine bindNode="ani1" src="res/ani/award/burst" play="open" loop={false} y={-250} active={false} />
    <Picture src="res/ui/award/plate" y={-262} />
    <Text bind="label" string="0" font="res/font/dff" size={64} y={-264} />
  </Node>
));

/**
 * Does nothing if the root has no such component.
 */
export const sample = (root: EngineNode) => root.getComponent(Win3AlertHaidaoCatch)?.init(500000);
