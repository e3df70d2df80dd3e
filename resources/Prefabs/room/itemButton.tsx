import { prefab } from '#prefab/kit/index';
import { ModuleItemBtn } from '#views/fishing/items/ModuleItemBtn';
import { digits, outline } from './rows';

/** An item that can be used in the room. A tap on its name works, too. */
export default prefab(ModuleItemBtn, ({ Node, Picture, TapArea, Text }) => (
  <Node>
    <TapArea bindNode="area" width={80} height={92} click="onClickCallBack">
      <Picture bind="btnIcon" scale={0.8} />
      <Picture bindNode="itemcding" src="res/ui/room/item_cooling" scale={0.88} active={false} late />
      <Node bindNode="timerBar" active={false}>
        <Picture src="res/ui/room/item_time_back" scale={0.88} />
        <Picture bind="timerSp" src="res/ui/room/item_time" ring scale={0.88} />
      </Node>
      <Picture bindNode="cdcomplete" src="res/ui/room/item_done" blend="add" active={false} late />
      <Node bindNode="auto" active={false} late>
        <Picture src="res/ui/room/item_auto" scale={0.78} />
        <Text text="game_81" size={18} outline={outline} width={84} height={24} y={27} />
      </Node>
      <Text bind="lastTIme" string="" font={digits} size={25} active={false} />
      <Node bindNode="amount" y={-24}>
        <Picture bindNode="icon" src="res/ui/room/item_diamond" x={6} />
        <Text bind="txt" string="" font={digits} size={25} color={0xffe37a} align="right" x={38} width={74} height={32} />
      </Node>
      <Node bindNode="lockNode" active={false}>
        <Picture src="res/ui/room/item_lock" scale={0.94} />
        <Picture src="res/ui/room/item_padlock" scale={0.6} y={34} />
        <Text bind="lockLabel" string="" lineHeight={23} outline={outline} width={78} height={52} wrap y={-2} />
      </Node>
    </TapArea>
    <TapArea bindNode="nameArea" width={80} height={36} y={-62} click="onClickCallBack">
      <Text bind="nameLabel" string="" outline={outline} width={84} height={30} />
    </TapArea>
  </Node>
));
