/*
 * Builds the shop window that two kinds of rooms share. The function barter takes the name of a
 * shop and a theme, and returns a prefab in which the view RoomBarter is given that shop. Items
 * exchanged for diamonds stand in the upper list and go to onExchange, while the packs below go to
 * onOrdered. Win2ExampleRechargeZY calls barter again with its own shop, so a change to the layout
 * shows in both windows.
 */
import { GameSceneData } from '#data/room/GameSceneData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { ThemeName } from '#prefab/kit/themes';
import { ItemId } from '#rules/ItemId';
import { RoomBarter } from '#views/offers/RoomBarter';

/** The offers of a room, with items for diamonds above them. */
export const barter = (shop: RoomBarter['shop'], theme: ThemeName) =>
  prefab(
    RoomBarter,
    ({ Window, Frame, Barter, Packs, Row, Picture, Text }) => (
      <Window theme={theme} title="tip_362" width={850}>
        <Row x={-330} y={224} gap={6} height={40} fit>
          <Picture src="res/img/item/item_1" scale={0.4} />
          <Text bind="diamonds" string="0" size={26} outline={dark} />
        </Row>
        <Text text="game_967" size={22} color={soft} outline={dark} align="right" width={260} height={30} x={384} y={224} />
        <Frame look="inset" width={796} height={194} y={104} />
        <Barter cards bind="list" columns={5} buy="onExchange" width={792} height={192} y={104} />
        <Packs look="lines" bind="packs" buy="onOrdered" width={800} height={226} y={-122} />
      </Window>
    ),
    { shop },
  );

/** The offers of the third kind of rooms. */
export default barter('Longnv', 'treasure');

/**
 * Prices rise from 16 to 48 diamonds. LeftTimes runs from 0 to 4 out of 5, so the first ware shows
 * the state in which nothing is left.
 */
const wares = [ItemId.Lock, ItemId.Freeze, ItemId.Rage, ItemId.Scatter, ItemId.Lamp].map((ID, i) => ({
  CostProp: { ID: ItemId.Diamonds, Counts: 16 + 8 * i },
  GetProp: { ID, Counts: 10 },
  CfgTimes: 5,
  LeftTimes: i,
}));
/**
 * Both shops are answered here because Win2ExampleRechargeZY exports these same answers again.
 */
export const answers: Answers = {
  GameLongnvConvertInfoResp: () => ({ DayInfo: wares }),
  GameCplConvertInfoResp: () => ({ DayInfo: wares }),
};

export const sample = () => GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 3 });
