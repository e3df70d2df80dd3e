import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { GiftPack } from '#views/shop/GiftPack';
import { ShopGifts } from '#views/shop/ShopGifts';

/** What a pack brings, each with a cell of its own but for the first. */
export const giftPack = prefab(GiftPack, ({ Node, Frame, Light, Picture, Text, Fill, Item, Seal, Ribbon, Buy }) => (
  <Node width={162} height={208}>
    <Frame look="card" width={162} height={206} />
    <Light width={150} height={130} x={-22} y={26} opacity={120} />
    <Text bind="title" text="" size={22} color={soft} outline={dark} width={152} wrap valign="top" lineHeight={23} height={50} y={74} />
    <Picture bind="picture" src="res/ui/goods/gold_1" scale={0.72} x={-24} y={12} />
    <Item bindAll="more" size={44} x={53} y={36} />
    <Item bindAll="more" size={44} x={53} y={-8} />
    <Item bindAll="more" size={44} x={9} y={-8} />
    <Frame look="well" width={146} height={32} y={-42} />
    <Text bind="amount" string="" size={23} outline={dark} fade={0xffe07a} width={138} height={30} y={-41} />
    <Text bind="base" string="" />
    <Fill bindNode="strike" />
    <Buy bind="buy" ordered={['act', 'buy']} width={148} height={44} size={23} bonusAt={[-27, 73]} y={-80} />
    <Ribbon bindNode="locked" text="ui_shop_locked" look="grey" width={148} height={44} y={-80} active={false} />
    <Ribbon bind="mark" text="ui_shop_best" size={22} width={168} height={44} y={88} />
    <Seal bind="bonus" string="" size={23} scale={0.7} x={-54} y={48} />
  </Node>
));

/** Packs that can be bought once. */
export default prefab(ShopGifts, ({ Node, Rows, Countdown, Text }) => (
  <Node>
    <Rows bind="packs" row={giftPack} buy="onOrdered" columns={4} gap={8} padding={12} width={694} height={444} y={20} />
    <Countdown bind="again" text="game_1637" size={22} color={0xffe9a8} outline={dark} width={660} height={30} y={-222} />
    <Text bindNode="once" text="ui_shop_steps" size={22} color={0xffe9a8} outline={dark} width={660} height={30} y={-222} active={false} />
  </Node>
));
