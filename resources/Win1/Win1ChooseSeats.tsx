/*
 * Draws a room's gate on the left and a grid of its tables on the right, from which a tap goes to
 * the view's onTable. Below the grid, the button for private tables and the hint to choose a table
 * lie at nearly the same spot, so the view should show only one of them at a time.
 */
import { FuncCfg } from '#data/FuncCfg';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { TableRow } from '#views/lobby/tables/TableRow';
import { listTables } from '#views/lobby/tables/tables';
import { Win1ChooseSeats } from '#views/lobby/tables/Win1ChooseSeats';

/**
 * Three cells of 164, two gaps of 16 and two paddings of 14 make exactly the 552 units of the
 * list, so the width can't grow alone. The bar with the count, the free label and the full label
 * all sit at y -16, and the row has to hide those that don't apply.
 */
const table = prefab(TableRow, ({ Node, Frame, Text, Bar, TapArea }) => (
  <Node width={164} height={104}>
    <TapArea width={164} height={104} click={['act', 'tap']}>
      <Frame look="row" width={160} height={100} />
      <Text bind="number" string="" size={24} color={0xffe9a8} outline={dark} width={60} height={32} y={28} />
      <Node bindNode="usual" y={-16}>
        <Bar bind="bar" look="gold" width={130} height={26}>
          <Text bind="count" string="" size={22} outline={dark} y={1} />
        </Bar>
      </Node>
      <Text bindNode="free" text="ui_free_table" size={24} color={0x9cff7a} outline={dark} width={140} height={34} y={-16} />
      <Text bindNode="full" text="ui_full_table" size={24} color={0xff9a8a} outline={dark} width={140} height={34} y={-16} />
    </TapArea>
  </Node>
));

/** The tables of a room, at which players can choose a seat. */
export default prefab(Win1ChooseSeats, ({ Window, Spine, Picture, Rows, Button, Text, Frame }) => (
  <Window theme="everyday" title="ui_tables">
    <Spine bind="gate" x={-289} y={12} scale={0.9} />
    <Picture bindNode="titleImg" localized="lobby/1" x={-289} y={-41} scale={0.84} />
    <Frame look="panel" x={96} y={2} width={572} height={440} />
    <Rows bind="list" row={table} tap="onTable" columns={3} gap={16} padding={14} width={552} height={424} x={96} y={2} />
    <Button bindNode="creatBtn" text="ui_private_tables" look="yellow" width={300} x={96} y={-260} click="onCreatBtnClicked" />
    <Text bindNode="clickTip" text="ui_choose_table" size={24} outline={dark} width={540} height={36} x={96} y={-258} />
  </Window>
));

/** For pictures of the window: shows the dragon king's room in the evening. */
export const sample = (root: EngineNode) => {
  const room = FuncCfg.getFishExplain(4);
  const window = root.getComponent(Win1ChooseSeats);
  // Without the room's configuration or the component there is nothing to fill, so the sample ends
  // quietly.
  if (!room || !window) return;
  window.onSetWinInfo(room);
  // Gives thirty tables a mix of player counts. The first twenty repeat 0, 2, 4, 1, 3, as with (3
  // * 7) % 5 = 1, and the last ten repeat 2, 0, 1.
  const players = Array.from({ length: 30 }, (_, i) => (i < 20 ? (i * 7) % 5 : i % 3));
  window.list.fill(listTables(players, true));
};
