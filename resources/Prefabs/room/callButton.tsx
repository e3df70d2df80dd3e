import { prefab } from '#prefab/kit/index';
import { CallButton } from '#views/fishing/items/CallButton';
import { digits } from './rows';

/** At the screen's sides. Its number can be tapped, too. */
export default prefab(CallButton, ({ Node, Picture, TapArea, Text }) => (
  <Node active={false}>
    <TapArea width={84} height={116} y={-14} click="onCall">
      <Picture bind="picture" scale={0.84} y={14} />
      <Node bindNode="timeDown" y={14} active={false}>
        <Picture src="res/ui/room/item_time_back" scale={0.8} />
        <Picture bind="timeSp" src="res/ui/room/item_time" ring scale={0.8} />
      </Node>
      <Picture bindNode="icon" src="res/ui/room/item_diamond" x={-28} y={-31} />
      <Text bind="txt" string="" font={digits} size={25} y={-31} />
    </TapArea>
  </Node>
));
