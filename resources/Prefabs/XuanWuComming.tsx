import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Announces the black tortoise, which rises from the deep. */
export default prefab(null, ({ Fill, Light, Node, Spine, Text }) => (
  <Node name="xuanWuComming" parts={[part(Fleeting, { seconds: 4.8 })]}>
    <Fill width={1800} height={760} color={0x04122e} opacity={160} />
    <Light width={1100} height={900} color={0x4aa8ff} opacity={150} />
    <Spine src="res/ani/newfishani/xw" play="chuchang" loop={false} then="yidong" scale={1.05} y={70} />
    <Text text="fish_6200" size={62} outline={0x0a1f42} fade={0x6fd0ff} width={900} height={90} y={-104} />
  </Node>
));
