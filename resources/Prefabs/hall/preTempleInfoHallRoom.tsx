import { TempleInfoHallRoom } from '#views/lobby/TempleInfoHallRoom';
import { gate } from './preItemInfoHallRoom';

/** The gate of the temple. */
export default gate(
  TempleInfoHallRoom,
  ({ Node, Spine, Picture }) => (
    <Node>
      <Spine bind="skeShow" src="res/ani/lobby/temple" />
      <Picture bindNode="spModule" localized="lobby/JadeMode" y={-52} />
    </Node>
  ),
  ({ Node, Button, PictureButton, Picture }) => (
    <Node>
      <Button bindNode="nodeDz" text="ui_forge" look="green" small width={116} y={-122} click="onClickUpCannon" />
      <PictureButton bindNode="nodeChange" src="res/img/lobby/change" x={-80} y={128} click="onClickChangeModule">
        <Picture bindNode="spChange" src="res/img/lobby/change_mark" />
      </PictureButton>
    </Node>
  ),
);
