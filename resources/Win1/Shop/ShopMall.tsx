import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ShopMall } from '#views/shop/ShopMall';
import { ShopPack } from '#views/shop/ShopPack';

export const shopPack = prefab(ShopPack, ({ Node, Frame, Light, Picture, Text, Fill, Seal, Ribbon, Buy }) => (
  <Node width={162} height={230}>
    <Frame look="card" width={162} height={226} />
    <Light width={170} height={150} y={42} opacity={120} />
    <Picture bind="picture" src="res/ui/goods/gold_1" y={42} />
    <Frame look="well" width={146} height={34} y={-24} />
    <Text bind="amount" string="" size={23} outline={dark} fade={0xffe07a} width={138} height={32} y={-23} />
    <Text bind="base" string="" size={22} color={soft} outline={dark} y={-54} />
    <Fill bindNode="strike" color={0xff8a7a} width={80} height={2} y={-54} />
    <Buy bind="buy" width={148} height={48} size={23} bonusAt={[-14, 96]} y={-86} />
    <Ribbon bind="mark" text="ui_shop_first" size={22} width={168} height={44} y={98} />
    <Seal bind="bonus" string="" size={22} scale={0.8} x={60} y={60} />
  </Node>
));

/** Gold, or diamonds. */
export default prefab(ShopMall, ({ Node, Rows }) => (
  <Node>
    <Rows bind="packs" row={shopPack} columns={4} gap={8} padding={12} width={694} height={484} />
  </Node>
));

export const answers: Answers = {
  ShopItemList: () => ({ FirstRecharge: [] }),
};
