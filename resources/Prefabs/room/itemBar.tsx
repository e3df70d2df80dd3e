import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { LockMarker } from '#views/fishing/hud/LockMarker';
import { ModuleFishUseItemLayer } from '#views/fishing/hud/ModuleFishUseItemLayer';
import { ModuleItemBtn } from '#views/fishing/hud/ModuleItemBtn';
import { digits, outline } from './rows';

const item = prefab(ModuleItemBtn, ({ Node, Picture, TapArea, Text }) => (
  <Node>
    <TapArea width={80} height={92} click="onClickCallBack">
      <Picture bind="btnIcon" scale={0.8} />
      <Picture bindNode="itemcding" src="res/ui/room/item_cooling" scale={0.88} active={false} />
      <Node bindNode="timerBar" active={false}>
        <Picture src="res/ui/room/item_time_back" scale={0.88} />
        <Picture bind="timerSp" src="res/ui/room/item_time" scale={0.88} />
        <Text bind="lastTIme" string="" font={digits} size={25} />
      </Node>
      <Picture bindNode="cdcomplete" src="res/ui/room/item_done" blend="add" active={false} />
      <Node bindNode="amount" y={-24}>
        <Picture bindNode="icon" src="res/ui/room/item_diamond" x={6} />
        <Text bind="txt" string="" font={digits} size={25} color={0xffe37a} align="right" x={38} />
      </Node>
      <Node bindNode="lockNode" active={false}>
        <Picture src="res/ui/room/item_lock" scale={0.94} />
        <Picture src="res/ui/room/item_padlock" scale={0.6} y={34} />
        <Text bind="lockLabel" string="" lineHeight={23} outline={outline} width={78} height={52} wrap y={-2} />
      </Node>
    </TapArea>
    <Text bind="nameLabel" string="" outline={outline} width={84} height={30} y={-62} />
  </Node>
));

/** Both marks turn, one against the other. */
const marker = prefab(LockMarker, ({ Node, Picture }) => (
  <Node active={false}>
    {Array.from({ length: 30 }, () => (
      <Picture bindAll="dotPictures" src="res/img/fishing/locking_dot" />
    ))}
    <Node bindNode="marks">
      <Picture src="res/img/fishing/locking_ui01" parts={[turns(-4)]} />
      <Picture src="res/img/fishing/locking_ui02" parts={[turns(4)]} />
    </Node>
  </Node>
));

/** What can be used, at the bottom of the screen, and the mark on the fish that is locked. */
export default prefab(ModuleFishUseItemLayer, ({ Node, Edge, Picture, Use }) => (
  <Node name="itemBar">
    <Use prefab={marker} bind="marker" />
    <Edge centerX={0} bottom={90}>
      <Picture bindNode="bar" src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} y={-24} width={336} height={128} />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
    </Edge>
  </Node>
));
