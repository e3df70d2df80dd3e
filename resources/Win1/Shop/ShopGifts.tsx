import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopGifts } from '#views/shop/ShopGifts';

/** Packs that can only be bought once. */
export default prefab(ShopGifts, ({ Node, Packs, Countdown, Text }) => (
  <Node>
    <Packs look="fullHeaps" bind="packs" buy="onOrdered" columns={4} width={694} height={444} y={20} />
    <Countdown bind="again" text="game_1637" size={22} color={0xffe9a8} outline={dark} width={660} height={30} y={-222} />
    <Text bindNode="once" text="ui_shop_steps" size={22} color={0xffe9a8} outline={dark} width={660} height={30} y={-222} active={false} />
  </Node>
));
