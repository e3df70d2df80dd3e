import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { ModuleFishUIPlayerInfo } from '#views/fishing/seats/ModuleFishUIPlayerInfo';
import { outline } from './room/rows';

/**
 * Information about the player on a seat. It is above the cannon, or below it if the seat is at the upper edge. A tap beside it closes it.
 */
export default prefab(ModuleFishUIPlayerInfo, ({ Node, Frame, Head, Picture, TapArea, Text, Button }) => (
  <Node>
    <TapArea width={4000} height={3000} click="closePlayerInfo" />
    <Node parts={[popsUp()]}>
      <Frame look="tip" width={390} height={190} />
      <Head bind="head" x={-130} y={30} />
      <Picture src="res/ui/room/seat_crown" scale={0.7} x={-152} y={-42} />
      <Text bind="vipLabel" string="" font="res/font/grxxfnt" size={30} align="left" x={-128} y={-42} />
      <Text bind="nameLabel" string="" size={26} color={0xffe48a} outline={outline} align="left" x={-66} y={60} width={240} height={36} />
      <Text string="Lv." size={24} outline={outline} align="left" x={-66} y={26} />
      <Text bind="levelLabel" string="" size={24} outline={outline} align="left" x={-30} y={26} />
      <Node bindNode="wealth" x={60} y={26}>
        <Picture src="res/ui/room/wealth" scale={0.4} />
        <Text bind="csLv" string="" size={24} color={0xffe37a} outline={outline} align="left" x={22} />
      </Node>
      <Text text="game_122" color={0xc4e0ff} outline={outline} align="left" x={-66} y={-8} width={96} height={30} />
      <Text bind="multipleLabel" string="" size={24} outline={outline} align="left" x={34} y={-8} />
      <Node bindNode="moneyRow" y={-42}>
        <Text bind="moneyCaption" string="" color={0xc4e0ff} outline={outline} align="left" x={-66} width={96} height={30} />
        <Text bind="moneyLabel" string="" size={24} color={0xffe37a} outline={outline} align="left" x={34} width={150} height={32} />
      </Node>
      <Button bindNode="btnSend" text="game_1643" small look="blue" y={-104} click="onClickPrivate" />
    </Node>
  </Node>
));
