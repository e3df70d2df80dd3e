/*
 * Lays out one four-column list of packs, and supplies a shop answer in which FirstRecharge is an
 * empty list.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ShopMall } from '#views/shop/ShopMall';

/** Gold or diamonds for money. */
export default prefab(ShopMall, ({ Node, Packs }) => (
  <Node>
    <Packs look="heaps" bind="packs" columns={4} width={694} height={484} />
  </Node>
));

export const answers: Answers = {
  ShopItemList: () => ({ FirstRecharge: [] }),
};
