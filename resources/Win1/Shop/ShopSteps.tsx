import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopGifts } from '#views/shop/ShopGifts';
import { offerPager } from './ShopLimited';

/** Packs that depend on the cannon's level: the next one is shown large, and all of them in a list. */
export default prefab(ShopGifts, ({ Node, Use, Packs, Countdown, Text }) => (
  <Node>
    <Use prefab={offerPager(300, 460, 0x2a9ad8)} bind="next" x={-186} y={0} />
    <Packs look="fullHeaps" bind="packs" buy="onOrdered" columns={2} width={356} height={444} x={162} y={20} />
    <Countdown bind="again" text="game_1637" active={false} />
    <Text bindNode="once" text="ui_shop_steps" size={22} color={0xffe9a8} outline={dark} width={350} height={30} x={162} y={-222} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(ShopGifts)?.setTab({ text: '', type: 6 });
