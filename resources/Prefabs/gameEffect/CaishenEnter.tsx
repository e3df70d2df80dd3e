/*
 * Plays the clouds once, without a loop, and keeps the god inactive at the same height, -190, so
 * that he can appear where the clouds were.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { CaiShenEnter } from '#views/wealth/CaiShenEnter';

/** The god of wealth arrives together with his player. */
export default prefab(CaiShenEnter, ({ Node, Spine }) => (
  <Node name="CaishenEnter">
    <Spine bind="clouds" src="res/ani/heroes/wealthcoming" play="animation" loop={false} y={-190} />
    <Spine bind="god" src="res/ani/heroes/wealth" y={-190} active={false} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(CaiShenEnter)?.initAni(300);
