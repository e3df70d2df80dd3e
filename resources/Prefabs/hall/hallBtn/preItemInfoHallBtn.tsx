/*
 * Draws one button with an icon, a red point and a line of text, the last two inactive at first.
 * These two carry names where the icon has a binding, so code that looks them up by name depends
 * on the names staying as they are.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemInfoHallBtn } from '#views/lobby/ItemInfoHallBtn';

/** A button of the lobby's bars. */
export default prefab(ItemInfoHallBtn, ({ Node, TapArea, Picture, RedPoint, Text }) => (
  <Node width={108} height={106}>
    <TapArea width={108} height={106} click="onClick">
      <Picture bindNode="spIcon" localized="hall/btn/bag" />
    </TapArea>
    <RedPoint name="spRedPoint" x={34} y={34} active={false} />
    <Text name="labTip" string="" size={22} color={0xffe9a8} outline={dark} width={108} height={28} y={-6} active={false} />
  </Node>
));

/**
 * Fills the button with one entry written by hand, for the tasks, with both limits at 0.
 */
export const sample = (root: EngineNode) =>
  root
    .getComponent(ItemInfoHallBtn)
    ?.setData({ Id: 13, Type: 1, Section: 2, Order: 1, NodeName: 'taskBtn', ResName: 'task', MultipleLimit: 0, VipLimit: 0 });
