import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ItemHallRoom } from '#views/lobby/ItemHallRoom';
import { FitScreen } from '../../../src/prefab/kit/FitScreen';
import { popsUp } from '../../../src/prefab/kit/moves';
import { room } from './preItemInfoHallRoom';
import temple from './preTempleInfoHallRoom';

/** Room for the lobby's buttons at the left, taken from both sides. */
const margin = 66;

/** The gates of all fishing rooms. */
export default prefab(ItemHallRoom, ({ Node, Row, Use }) => (
  <Node>
    <Row width={1056} height={350} gap={14} parts={[part(FitScreen, { margin })]}>
      {[1, 2, 3, 4].map((level) => (
        <Node name={`gate${level}`} width={200} height={350} parts={[popsUp(0.06 * level)]}>
          <Use prefab={room(level)} bindAll="itemInfoHallRoomList" />
        </Node>
      ))}
      <Node name="gateTemple" width={200} height={350} parts={[popsUp(0.3)]}>
        <Use prefab={temple} bind="temple" />
      </Node>
    </Row>
  </Node>
));
