import { prefab } from '#prefab/kit/index';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** The treasure bowl disappears with the gold that was left in it. */
export default prefab(Fleeting, ({ Node, Spine }) => (
  <Node>
    <Spine src="res/ani/newfishani/jubaobazha2" play="1" loop={false} localized />
  </Node>
));
