/*
 * Lays out a window with an island's picture, a cell for the award, a line of description and a
 * button that calls onGoBtnClicked. The award and the description are empty until setItemInfo
 * hands the view a row of the share awards, as the sample does.
 */
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2RedTaskItem } from '#views/invitations/Win2RedTaskItem';

/** An island that the player hasn't reached yet, with its tasks and its rewards. */
export default prefab(Win2RedTaskItem, ({ Window, Prize, Picture, Text, Items, Button }) => (
  <Window theme="festival" title="invite_island" width={620} height={520}>
    <Prize width={520} height={250} y={70} color={0x2a8ae8} rays={0x9adcff}>
      <Picture src="res/img/RedPackets/island_3" scale={1.6} y={-30} />
      <Items bind="award" look="cell_gold" size={112} y={44} />
    </Prize>
    <Text bind="desLabel" string="" size={27} outline={dark} width={520} height={64} wrap y={-98} />
    <Button text="invite_reach" look="yellow" width={270} height={78} size={32} y={-176} click="onGoBtnClicked" />
  </Window>
));

export const sample = (root: Node) => {
  // Skipping 14 rows takes the fifteenth. With fewer rows, row is undefined and the window keeps
  // its empty texts.
  const [row] = FuncCfg.getShareAwardData(4).slice(14);
  if (row) root.getComponent(Win2RedTaskItem)?.setItemInfo(row);
};
