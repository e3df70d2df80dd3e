import { prefab } from '#prefab/kit/index';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Another player's golden pig tells what is in it. */
export default prefab(Fleeting, ({ Node, Spine }) => (
  <Node>
    <Spine src="res/ani/goldpig/cjcjz" play="animation" localized scale={0.8} />
  </Node>
));
