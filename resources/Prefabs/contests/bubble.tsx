import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { Fleeting } from '#views/fishing/effects/Fleeting';
import { outline } from '../room/rows';

/** A speech bubble beside the button of the fishing kings' contest, when it begins. */
export default prefab(
  Fleeting,
  ({ Frame, Node, Picture, Text }) => (
    <Node parts={[breathes(0.04)]}>
      <Frame look="tip" width={250} height={52} />
      <Text text="contest_king_runs" size={22} outline={outline} width={226} height={34} />
      <Picture src="res/ui/kit/tip_arrow" x={129} angle={-90} />
    </Node>
  ),
  { seconds: 3.4 },
);
