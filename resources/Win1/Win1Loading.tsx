import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves } from '#prefab/kit/moves';
import { Win1Loading } from '#views/dialogs/Win1Loading';
import loadingScreen from '../Prefabs/loadingScreen';

/** The hint appears late, because most changes of scenes are over before anybody could read it. */
const comesLate = moves(
  {
    opacity: [
      [0, 0],
      [0.8, 0],
      [1, 255],
    ],
  },
  false,
);

/** Covers a change of scenes. */
export default prefab(Win1Loading, ({ Node, Use, Bar, Text }) => (
  <Node>
    <Use prefab={loadingScreen} />
    <Text bind="tips" text="" size={27} outline={dark} y={-232} width={940} height={44} parts={[comesLate]} />
    <Bar bind="pro" look="gold" fish value={0.1} y={-274} width={760} height={30} />
  </Node>
));
