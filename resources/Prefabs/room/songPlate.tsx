import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { Fleeting } from '#views/fishing/effects/Fleeting';
import { songLasts } from '#views/fishing/wins/Shows';

/** A plate that shows what one of the Rock Star's songs has won. */
export default prefab(
  Fleeting,
  ({ Node, Picture, Text }) => (
    <Node>
      <Node parts={[popsUp(0)]}>
        <Picture src="res/img/activity/3045/xhh" />
        <Text string="0" font="res/font/fishdeadlabel" size={42} width={236} height={60} y={-42} />
      </Node>
    </Node>
  ),
  { seconds: songLasts },
);
