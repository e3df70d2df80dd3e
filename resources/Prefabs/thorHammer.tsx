/*
 * Plays the hammer's animation from the start, while the thunder and the panel with the number
 * wait inactive. The thunder comes first in the node, so it is drawn behind the hammer.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { showSample } from '#views/fishing/prizes/showSample';
import { ThorHammer } from '#views/fishing/prizes/ThorHammer';

/** The hammer strikes, and what it has won stands below. */
export default prefab(ThorHammer, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="thunder" src="res/ani/newfishani/chuzi2" scale={1.3} y={40} active={false} />
    <Spine bind="hammer" src="res/ani/newfishani/chuzi" play="animation" y={60} />
    <Node bindNode="panel" active={false} y={-175}>
      <Picture src="res/img/thor/thorTip" anchor={[0.5, 0]} y={-118} />
      <Text bind="number" string="0" font="res/font/fishdeadlabel" size={52} />
    </Node>
  </Node>
));

/**
 * Goes through showSample, as other prizes do, instead of calling init on the component here.
 */
export const sample = (root: EngineNode) => showSample(root, { score: 96_000, params: [30, 60] });
