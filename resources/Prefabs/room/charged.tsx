import { prefab } from '#prefab/kit/index';
import { FishMark } from '#views/fishing/fish/FishMark';

/** Lightning plays about a fish that catches all others with it. */
export default prefab(FishMark, ({ Node, Spine }) => (
  <Node>
    <Spine src="res/ani/powers/thunder" play="charged" />
  </Node>
));
