import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** A plate that shows what the divine bull has paid. */
export default prefab(
  Fleeting,
  ({ Node, Spine, Text }) => (
    <Node>
      <Node parts={[popsUp(0)]}>
        <Spine src="res/ani/newfishani/bfsn" play="animation" localized />
        <Text string="1,000,000" font="res/font/fishdeadlabel" size={28} width={216} height={50} y={-40} />
      </Node>
    </Node>
  ),
  { seconds: 3.2 },
);
