import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { CharityTipScr } from '#views/fishing/seats/CharityTipScr';

const outline = 0x04122b;

/** Free coins for a player who has none left. */
export default prefab(CharityTipScr, ({ Node, Picture, TapArea, Text }) => (
  <Node name="charityTip">
    <TapArea width={300} height={190} click="onCharTipClicked">
      <Picture src="res/ui/room/relief" y={42} parts={[breathes()]} />
      <Node bindNode="type1Node" y={-66}>
        <Picture src="res/ui/room/seat_time" sliced={[20, 18, 20, 18]} width={300} height={44} />
        <Text text="tip_68" color={0xffe37a} outline={outline} width={284} height={32} y={1} />
        <Text bind="timeLabel" string="" size={30} outline={outline} y={38} />
      </Node>
      <Node bindNode="type2Node" y={-58}>
        <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={330} height={138} />
        <Text text="game_72" color={0xcfe4fa} outline={outline} width={312} y={20} />
        <Text text="game_73" color={0xffe37a} outline={outline} width={312} height={32} y={-44} />
      </Node>
    </TapArea>
  </Node>
));
