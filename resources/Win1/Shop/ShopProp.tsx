import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopProp } from '#views/shop/ShopProp';

/** An item for money. */
export default prefab(ShopProp, ({ Node, Prize, HeroPlace, Item, Text, Rich, Buy, Glint }) => (
  <Node>
    <Prize width={560} height={452} color={0x16a08c} rays={0xffe89a} />
    <HeroPlace rays color={0xffd86a} width={230} height={210} y={14} />
    <Item bind="item" look={null} size={180} y={108} />
    <Text bind="title" string="" size={34} outline={dark} fade={0xffd23e} width={500} height={46} y={-14} />
    <Text bind="text" text="" size={23} lineHeight={27} outline={dark} width={480} height={60} wrap y={-66} />
    <Rich bind="stones" string="" size={24} y={-112} />
    <Buy bind="buy" look="green" size={32} width={280} height={68} y={-170} />
    <Glint x={-110} y={150} />
    <Glint x={120} y={60} after={1.4} />
  </Node>
));
