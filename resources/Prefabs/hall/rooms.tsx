/*
 * Offers the same rooms in two layouts, a row of gates and a ring. The ring starts inactive, and
 * the button that calls onChangeView starts with the picture that leads to the ring.
 */
import { FitScreen } from '#prefab/kit/FitScreen';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { ItemHallRoom } from '#views/lobby/ItemHallRoom';
import { room } from './preItemInfoHallRoom';
import temple from './preTempleInfoHallRoom';
import ring from './ring';

/** The width of the lobby's buttons at the left. It is left free on both sides. */
const margin = 66;
/**
 * The step between neighbouring gates. Levels 1 to 4 stand at -428, -214, 0 and 214, and the
 * temple at 428, so the five are centred. The ring's -107 is the middle of the first four, whose
 * place it takes.
 */
const distance = 214;

/** The gates of all fishing rooms. */
export default prefab(ItemHallRoom, ({ Node, Use, PictureButton, Picture }) => (
  <Node>
    <Node width={1056} height={350} parts={[part(FitScreen, { margin })]}>
      <Node bindNode="row">
        {[1, 2, 3, 4].map((level) => (
          <Node name={`gate${level}`} x={distance * (level - 3)} parts={[popsUp(0.06 * level)]}>
            <Use prefab={room(level)} bindAll="itemInfoHallRoomList" />
          </Node>
        ))}
      </Node>
      <Use prefab={ring} bind="ring" x={distance * -0.5} active={false} />
      <Node name="gateTemple" x={distance * 2} parts={[popsUp(0.3)]}>
        <Use prefab={temple} bind="temple" />
      </Node>
    </Node>
    <PictureButton name="view" src="res/img/lobby/change" x={-14} y={-228} click="onChangeView">
      <Picture bindNode="toRing" src="res/img/lobby/view_ring" />
      <Picture bindNode="toRow" src="res/img/lobby/view_row" active={false} />
    </PictureButton>
  </Node>
));
