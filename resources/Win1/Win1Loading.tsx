import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves } from '#prefab/kit/moves';
import { Win1Loading } from '#views/win1/Win1Loading';
import reef from '../Prefabs/reef';

/** A hint that nobody could read to its end isn't begun: most changes are over by then. */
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
export default prefab(Win1Loading, ({ Node, Use, Blocker, Edge, Frame, Bar, Text }) => (
  <Node>
    <Blocker />
    <Use prefab={reef} />
    <Edge left={0} right={0} bottom={0} height={176}>
      <Frame look="inset" width={1700} height={190} y={-6} />
    </Edge>
    <Text bind="tips" text="" size={27} outline={dark} y={-232} width={940} height={44} parts={[comesLate]} />
    <Bar bind="pro" look="gold" fish value={0.1} y={-274} width={760} height={30} />
    <Text text="tip_667" size={22} color={0xcdeaff} outline={dark} y={-312} width={940} height={28} />
    <Text text="tip_659" size={22} color={0xcdeaff} outline={dark} y={-342} width={940} height={28} />
  </Node>
));
