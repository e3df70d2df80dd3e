import { prefab } from '#prefab/kit/index';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Shows what another player has won from a golden pig. */
export default prefab(Fleeting, ({ Node, Spine }) => (
  <Node>
    <Spine src="res/ani/goldpig/cjcjz" play="animation" localized scale={0.8} />
  </Node>
));
