/*
 * Asks whether to open a private table and calls onCreate when the player agrees. The price and
 * the note for a free table are at the same height, so the view must hide one of them or they
 * overlap. The fee is read from the rules and formatted while the layout is built, so the view
 * doesn't have to fill it in.
 */
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { fullNumber } from '#GameUtils/numbers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { privateTable } from '#rules/rooms';
import { Win2CreateRoom } from '#views/lobby/tables/Win2CreateRoom';

/** Opens a private table, and shows its price. */
export default prefab(Win2CreateRoom, ({ Window, Text, Row, Picture, Button }) => (
  <Window theme="everyday" title="ui_private_table" width={600} height={380}>
    <Text text="ui_private_note" size={24} outline={dark} width={500} wrap height={90} y={70} />
    <Row bindNode="costNode" y={-18} gap={10} fit>
      <Picture bind="coin" src="res/img/item/item_0" scale={0.6} />
      <Text string={fullNumber(privateTable.fee)} size={32} color={0xffe07a} outline={dark} />
    </Row>
    <Text bindNode="freeNode" text="ui_private_free" size={26} color={0x9cff7a} outline={dark} width={500} height={36} y={-18} />
    <Button text="ui_open_table" width={240} y={-112} click="onCreate" />
  </Window>
));

export const sample = (root: Node) => {
  // The lookup can come back empty, and then the window stays without data.
  const room = FuncCfg.getFishExplain(4);
  // The table is private and has nobody counted at it. Its sit method is an empty stub, so calling
  // it has no effect.
  if (room) root.getComponent(Win2CreateRoom)?.setWinInfo(room, { ID: 20, Count: 0, isPrivate: true }, { sit() {} });
};
