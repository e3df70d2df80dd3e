/*
 * Draws a page about one sea, with its gate and entry condition on the left and its description,
 * fish and prizes on the right. The view fills these through the bind names and chooses between
 * two faces in the same place: a label when the sea is open, or a button that calls
 * onUnLockBtnClicked when it is closed. The fish grid takes its cells from a shared prefab.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1CrabInfo } from '#views/lobby/Win1CrabInfo';
import fish from '../Prefabs/seaFish';

/** Explains a sea to players. A tap on the question mark of its gate opens this window. */
export default prefab(Win1CrabInfo, ({ Window, Spine, Picture, Text, Frame, Rows, Items, Faces, Button }) => (
  <Window theme="everyday" title="game_764">
    <Spine bind="gate" x={-289} y={44} scale={0.9} />
    <Picture bindNode="titleImg" localized="lobby/1" x={-289} y={-9} scale={0.84} />
    <Text bind="condition" string="" size={22} color={0xffe9a8} outline={dark} width={152} wrap height={60} x={-289} y={-66} />
    <Faces
      bind="state"
      x={-289}
      y={-196}
      ways={{
        open: <Text text="game_437" size={28} color={0x9cff7a} outline={dark} width={190} height={40} />,
        closed: <Button text="game_440" look="yellow" width={196} height={60} size={25} click="onUnLockBtnClicked" />,
      }}
    />
    <Text bind="about" text="" size={23} outline={dark} width={560} wrap lineHeight={27} height={58} x={96} y={208} />
    <Frame look="panel" x={96} y={10} width={572} height={334} />
    <Rows bind="fish" row={fish} columns={4} gap={5} padding={8} width={564} height={330} x={96} y={10} />
    <Frame look="row" x={96} y={-222} width={572} height={102} />
    <Text text="ui_sea_prizes" size={23} color={soft} outline={dark} width={190} wrap height={60} x={-86} y={-222} />
    <Items bind="prizes" size={78} gap={10} x={196} y={-222} />
  </Window>
));

export const sample = (root: Node) => {
  // The cannon is set before the window is filled, so that whatever the view reads from the
  // player's record is already in place.
  PlayerRecord.setCannon(100);
  root.getComponent(Win1CrabInfo)?.setWinInfo(3);
};
