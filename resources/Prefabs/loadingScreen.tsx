import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import reef from './reef';

const note = { size: 22, color: 0xcdeaff, outline: dark, width: 940, height: 28 };

/** Covers the screen while something loads. At the bottom there is room for a progress bar and a line of text. */
export default prefab(null, ({ Node, Use, Blocker, Edge, Frame, Text }) => (
  <Node>
    <Blocker />
    <Use prefab={reef} />
    <Edge left={0} right={0} bottom={0} height={176}>
      <Frame look="inset" width={1700} height={190} y={-6} />
    </Edge>
    <Text text="tip_667" {...note} y={-312} />
    <Text text="tip_659" {...note} y={-342} />
  </Node>
));
