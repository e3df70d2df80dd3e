import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { Cue } from '#views/contests/Cue';

/** A message to all players of a contest, in the middle of the screen. */
export default prefab(Cue, ({ Banner, Node, Picture }) => (
  <Node parts={[popsUp()]}>
    <Banner bind="words" width={560} size={42} />
    <Picture src="res/ui/room/top/contest" scale={1.3} y={72} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(Cue)?.init('contest_ready');
