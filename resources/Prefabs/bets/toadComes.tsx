import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Announces the toad of five colours, on which players can bet. */
export default prefab(null, ({ Node, Picture, Ribbon, Spine }) => (
  <Node parts={[part(Fleeting, { seconds: 3 })]}>
    <Spine src="res/ani/fivecolorfish" play="ru" loop={false} />
    <Picture src="Game/fishuv/fishgroup4/colourtoad_0" parts={[popsUp(0.6, 0.8)]} />
    <Ribbon text="art_95" width={460} height={70} size={32} y={-120} parts={[popsUp(0.8)]} />
  </Node>
));
