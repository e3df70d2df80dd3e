import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { ModuleFishUIDragonGirlLayer } from '#views/fishing/dragonGirl/ModuleFishUIDragonGirlLayer';
import { comesUp, digits, outline } from './room/rows';

const treasures = [
  { item: ItemId.BeastHorn, text: 'game_1174' },
  { item: ItemId.Ingot, text: 'game_1175' },
  { item: ItemId.Necklace, text: 'game_1176' },
] as const;

/** The panel with the player's treasures, at the upper edge of the third room. A tap explains what they are for. */
export default prefab(ModuleFishUIDragonGirlLayer, ({ Frame, Node, Picture, Text, TopPanel }) => (
  <Node>
    <TopPanel bind="panel" look="girl" title="game_1177" click="onBtnClick">
      {treasures.map(({ item, text }, i) => (
        <Node x={-132 + 132 * i}>
          <Picture src={`res/img/item/item_${item}`} scale={0.42} x={-48} />
          <Text bindAll="numLabs" string="0" font={digits} size={23} color={0xffe37a} x={-32} y={-10} width={40} height={26} />
          <Text text={text} size={22} outline={outline} align="left" x={-24} width={88} height={28} />
        </Node>
      ))}
      {/* This hint is drawn over the title. */}
      <Node y={41} parts={[comesUp]}>
        <Frame look="tip" width={250} height={40} />
        <Text text="tip_458" size={22} outline={outline} x={-50} width={110} height={30} />
        <Text string="x5000K" size={22} color={0xffe37a} outline={outline} x={58} width={100} height={30} />
      </Node>
    </TopPanel>
  </Node>
));
