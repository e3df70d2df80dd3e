/*
 * Shows a small bar with the bonus in percent, and under it a text box that starts hidden. A tap
 * on the bar calls onTipBtnClicked, which the sample calls directly as well.
 */
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { Sprite } from '#engine/draw/Sprite';
import type { Node as EngineNode } from '#engine/Node';
import { JinBiJiaCheng } from '#GamePrefab/JinBiJiaCheng';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { part, picture } from '#prefab/Spec';

/**
 * Lies on the text column itself, so the frame follows the size that the column takes from its
 * text. The borders of 30 keep the corners from being stretched. The text starts at 22 and wraps
 * at 456, which leaves 22 free at the right of the 500.
 */
const background = part(Sprite, { type: 'sliced', borders: [30, 30, 30, 30], customSize: true, frame: picture('res/ui/room/item_bar') });

/** How much gold players get on top when they buy some. A tap explains why. */
export default prefab(JinBiJiaCheng, ({ Node, Column, Frame, Picture, Rich, TapArea, Text }) => (
  <Node name="jinbijiacheng">
    <TapArea width={118} height={40} click="onTipBtnClicked">
      <Frame name="textBg" look="count" width={112} height={34} />
      <Picture src="res/img/item/item_0" scale={0.34} x={-42} />
      <Text bind="addLab" string="+0%" size={22} color={0xffe37a} outline={dark} x={14} width={76} height={28} />
    </TapArea>
    <Column bindNode="tipNode" x={-60} y={-26} anchor={[0, 1]} width={500} gap={8} padding={20} fit active={false} parts={[background]}>
      <Rich bindNode="itemText" size={22} x={22} lineHeight={28} maxWidth={456} anchor={[0, 1]} active={false} />
    </Column>
  </Node>
));

export const sample = (root: EngineNode) => {
  // The item is entered both in the player's record and in the bag, with the same count of 1, and
  // before the box is opened.
  PlayerRecord.replace({ VipLevel: 5, PropInfo: [{ ID: 10321, Counts: 1 }], CrabProp: [] });
  BagData.setItemCnt(10321, 1);
  root.getComponent(JinBiJiaCheng)?.onTipBtnClicked();
};
