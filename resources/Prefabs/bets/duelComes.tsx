import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Announces a duel of two bosses, on which players can bet. */
export default prefab(null, ({ Node, Spine, Text }) => (
  <Node parts={[part(Fleeting, { seconds: 2.8 })]}>
    <Spine src="res/ani/bossFighting/bosslx" play="xby_bosslx_ani" loop={false} />
    <Text text="game_872" size={42} outline={0x3a1848} width={430} height={54} y={-128} parts={[popsUp(1.05)]} />
  </Node>
));
