import { ConfigTables } from '#data/ConfigTables';
import type { Node as SceneNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1ExitGame } from '#views/win1/Win1ExitGame';
import row from './Win1ExitGameItem';

/** Shown to a player who wants to leave the room. */
export default prefab(Win1ExitGame, ({ Window, Title, Spine, Frame, List, Row, Button }) => (
  <Window close={false} width={940} height={600}>
    <Title text="game_778" width={620} y={298} />
    <Frame look="inset" width={664} height={420} x={110} y={36} />
    <List bind="list" row={row} render="onListVRender" gap={6} padding={8} width={650} height={408} x={110} y={36} />
    <Spine src="res/ani/captain" play="idle" x={-338} y={-164} scale={0.9} />
    <Row y={-232} gap={40} fit>
      <Button text="game_779" look="yellow" width={260} height={72} click="onBackToHallBtnClicked" />
      <Button text="game_780" width={260} height={72} click="close" />
    </Row>
  </Window>
));

export const sample = (root: SceneNode) => {
  const script = root.getComponent(Win1ExitGame);
  ConfigTables.load('config', () => {
    if (!script) return;
    script.promtList = ConfigTables.find('CfgOutPrompt').slice(0, 12);
    if (script.list) script.list.count = 12;
  });
};
