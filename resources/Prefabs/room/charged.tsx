import { prefab } from '#prefab/kit/index';
import { FishMark } from '#views/fishing/fish/FishMark';

/** Lightning around a fish. When it is caught, others are caught with it. */
export default prefab(FishMark, ({ Node, Spine }) => (
  <Node>
    <Spine src="res/ani/powers/thunder" play="charged" />
  </Node>
));
