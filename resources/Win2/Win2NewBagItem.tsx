/*
 * Places a stage with the item on the left and its name, description and button on the right. The
 * three texts share a column anchored at its top, 18 below the panel's upper edge, so a longer
 * text pushes the next ones down instead of covering them. The button's label is bound and its
 * clicks go to a single handler, so the component can use one button for different actions.
 */
import { CannonData } from '#data/CannonData';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2NewBagItem } from '#views/bag/Win2NewBagItem';
import cannonStage from '../Prefabs/cannonStage';

/** Information about a cannon or a wing. */
export default prefab(Win2NewBagItem, ({ Window, Frame, HeroPlace, Use, Picture, Column, Text, Rich, Button }) => (
  <Window theme="everyday" title="game_849" width={820} height={540}>
    <HeroPlace x={-210} y={-140} width={280} height={300} color={0x6fd0ff} rays />
    <Use prefab={cannonStage} bind="aniNode" x={-210} y={-24} />
    <Picture bind="levelImg" x={0} y={154} />
    <Text bind="nameLabel" text="" align="left" size={30} outline={dark} fade={0xffd66e} width={320} height={44} x={34} y={154} />
    <Frame look="panel" width={390} height={224} x={176} y={10} />
    <Column x={176} y={104} width={346} anchor={[0.5, 1]} gap={14}>
      <Text bind="desLabel" text="" size={24} lineHeight={28} width={346} />
      <Rich bind="detailTxt" string="" size={23} lineHeight={27} maxWidth={346} align="center" anchor={0.5} color={0xffe48a} />
      <Text bind="getWayLabel" string="" size={22} color={soft} width={346} />
    </Column>
    <Button bind="button" string="" width={260} height={68} x={176} y={-160} click="onBtnClicked">
      <Text bind="btnLabel" text="" size={29} outline={0x14560f} fade={0xd3ffb0} width={226} height={54} y={3} />
    </Button>
  </Window>
));

/** For pictures of the window: shows a cannon that the player owns. */
export const sample = (root: Node) => {
  // The configuration has to be set up before the item is added and its row is looked up.
  CannonData.init();
  // Makes the player an owner of the item before the window opens, so that it appears as owned.
  CannonData.onGetNewItem(10207);
  const row = CannonData.getCannonCfg(10207);
  // Without a row for this ID the window stays as laid out, with empty texts, and nothing fails.
  if (row) root.getComponent(Win2NewBagItem)?.setItemInfo(row, false);
};
