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
  ({ Node, Button, TapArea, Picture }) => (
    <Node>
      <Button bindNode="nodeDz" text="ui_forge" look="green" small width={116} y={-122} click="onClickUpCannon" />
      <TapArea bindNode="nodeChange" width={66} height={68} x={-80} y={128} click="onClickChangeModule">
        <Picture bind="spChangeBtn" src="res/img/lobby/change_jade" />
        <Picture bindNode="spChange" src="res/img/lobby/change_mark" />
      </TapArea>
    </Node>
  ),
);
