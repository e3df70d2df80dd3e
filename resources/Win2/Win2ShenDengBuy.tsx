/*
 * Lays out an offer window with an item on a lit pedestal, a name, a description and a pay button
 * that calls onBuy. The markup names no goods or price, so what is sold depends on the item ID
 * that init receives.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2ShenDengBuy } from '#views/offers/Win2ShenDengBuy';

/** Sells a hundred magic lamps at once. */
export default prefab(Win2ShenDengBuy, ({ Window, HeroPlace, Item, Text, Pay }) => (
  <Window theme="everyday" title="tip_524" width={640} height={480}>
    <HeroPlace y={16} width={190} height={190} color={0xffc85a} rays />
    <Item bind="item" size={130} y={98} />
    <Text bind="nameLabel" text="" size={28} outline={dark} fade={0xffd66e} width={520} height={40} y={-4} />
    <Text bind="desLabel" text="" size={23} lineHeight={27} width={540} height={84} wrap y={-66} />
    <Pay bind="buy" look="green" width={260} height={70} y={-156} pay="onBuy" />
  </Window>
));

/**
 * Without this call the name and the description stay empty.
 */
export const sample = (root: Node) => root.getComponent(Win2ShenDengBuy)?.init(ItemId.Lamp);
