/*
 * Puts the item, its name and the number owned on the left, and two inputs with a send button on
 * the right. Both inputs take digits and differ in length: up to 12 for the ID and 9 for the
 * count. What the player typed is read by the view when the button calls onBtnSend.
 */
import { BagData } from '#data/BagData';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2Give } from '#views/bag/Win2Give';

/** Sends an item to another player. */
export default prefab(Win2Give, ({ Window, HeroPlace, Item, Text, Edit, Button }) => {
  // The left edge at -60 matches the inputs below the titles: they are centred at 115 and 350
  // wide, so they begin at 115 - 175 = -60.
  const title = { align: 'left', size: 23, color: soft, outline: dark, width: 340, height: 32, x: -60 } as const;
  return (
    <Window theme="everyday" title="tip_489" width={720} height={500}>
      <HeroPlace x={-210} y={-60} width={190} height={200} color={0xffc85a} rays />
      <Item bind="item" size={124} x={-210} y={36} />
      <Text bind="nameLabel" text="" size={25} outline={dark} fade={0xffd66e} width={230} height={60} wrap x={-210} y={-72} />
      <Text bind="owned" string="" size={22} color={0xffe9a8} outline={dark} width={230} height={30} x={-210} y={-118} />
      <Text text="game_1587" {...title} y={112} />
      <Edit bind="idEdit" digits max={12} width={350} height={60} x={115} y={66} />
      <Text text="tip_284" {...title} y={10} />
      <Edit bind="countEdit" digits max={9} width={350} height={60} x={115} y={-36} />
      <Button text="common_6" width={260} height={70} x={115} y={-140} click="onBtnSend" />
    </Window>
  );
});

/** For pictures of the window: shows a horn, of which the player has three. */
export const sample = (root: Node) => {
  // This comes before init, which receives the item's ID but not how many the player owns.
  BagData.setItemCnt(ItemId.Horn, 3);
  root.getComponent(Win2Give)?.init(ItemId.Horn);
};
