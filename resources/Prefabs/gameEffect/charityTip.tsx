import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { CharityTipScr } from '#views/fishing/seats/CharityTipScr';
import { outline } from '../room/rows';

/** The width of the offer. It fits between the items and the button for automatic fire, which on narrow screens are close to the cannon. */
const width = 226;

/** Offers free coins to a player who has none left. */
export default prefab(CharityTipScr, ({ Node, Picture, TapArea, Text }) => (
  <Node name="charityTip">
    <TapArea width={width} height={190} click="onCharTipClicked">
      <Picture src="res/ui/room/relief" scale={0.85} y={34} parts={[breathes()]} />
      <Node bindNode="type1Node" y={-54}>
        <Picture src="res/ui/room/seat_time" sliced={[20, 18, 20, 18]} width={width} height={68} />
        <Text text="tip_68" color={0xffe37a} outline={outline} size={23} lineHeight={27} width={width - 16} height={60} y={1} wrap />
        <Text bind="timeLabel" string="" size={30} outline={outline} y={50} />
      </Node>
      <Node bindNode="type2Node" y={-7}>
        <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={width} height={162} />
        <Text text="game_72" color={0xcfe4fa} outline={outline} size={21} lineHeight={25} width={width - 20} height={78} y={33} wrap />
        <Text text="game_73" color={0xffe37a} outline={outline} size={21} lineHeight={25} width={width - 20} height={52} y={-39} wrap />
      </Node>
    </TapArea>
  </Node>
));

export const sample = (root: EngineNode) => {
  const room = { ui: { charity: { used: 1, total: 3 } } };
  root.getComponent(CharityTipScr)?.join(room as Parameters<CharityTipScr['join']>[0]);
};
