/*
 * Puts an item card on a frame, above a tap area that closes the tip. The area's widget has a
 * margin of 0 on all four sides and is tied to the scene, so it isn't limited to the small card.
 */
import { Widget } from '#engine/controls/Widget';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { Win3BagTips } from '#views/bag/Win3BagTips';
import itemCard from '../Prefabs/bag/itemCard';

/** A card that explains an item. */
export default prefab(Win3BagTips, ({ Node, TapArea, Frame, Use }) => (
  <Node>
    <TapArea name="closeNode" parts={[part(Widget, { left: 0, right: 0, top: 0, bottom: 0, toScene: true })]} click="onCloseBtnClicked" />
    <Frame look="tip" width={290} height={500} />
    <Use prefab={itemCard} bind="card" />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(Win3BagTips)?.init(ItemId.TreasureChest, 60, 0);
