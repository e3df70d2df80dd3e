/*
 * Builds a window with a list of offers and two buttons below it: one leaves for the lobby, the
 * other closes the window and so keeps the player in the room. The rows come from the prefab in
 * Win1ExitGameItem, and the list calls the view's `onListVRender` to fill them.
 */
import { ConfigTables } from '#data/ConfigTables';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1ExitGame } from '#views/fishing/leaving/Win1ExitGame';
import row from './Win1ExitGameItem';

/** Shown to a player who wants to leave the room. */
export default prefab(Win1ExitGame, ({ Window, Text, Spine, Frame, List, Row, Button }) => (
  <Window theme="everyday" title="game_779" close={false} width={940} height={610}>
    <Text text="game_778" size={24} outline={dark} width={640} height={36} x={110} y={232} />
    <Frame look="inset" width={664} height={392} x={110} y={16} />
    <List bind="list" row={row} render="onListVRender" gap={6} padding={8} width={650} height={380} x={110} y={16} />
    <Spine src="res/ani/captain" play="idle" x={-338} y={-164} scale={0.9} />
    <Row y={-232} gap={40} fit>
      <Button name="toLobby" text="game_779" look="yellow" width={260} height={72} click="onBackToHallBtnClicked" />
      <Button text="game_780" width={260} height={72} click="close" />
    </Row>
  </Window>
));

export const sample = (root: Node) => {
  const script = root.getComponent(Win1ExitGame);
  // The offers can be read only once the table has loaded, hence the callback. They are set before
  // the count, so that they are there when the list begins to render its rows.
  ConfigTables.load('config', () => {
    if (!script) return;
    script.promtList = ConfigTables.find('CfgOutPrompt').slice(0, 12);
    if (script.list) script.list.count = 12;
  });
};
