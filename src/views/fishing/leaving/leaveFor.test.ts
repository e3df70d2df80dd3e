/*
 * Checks that `leaveFor` with a jump to the lobby ends in the lobby's scene with the wanted window
 * open. The prefabs are loaded beforehand, so the lobby can replace the room while `gameJump` is
 * still running. The small `ViewMain` below does its part by running the function that waits in
 * `UtilFunc.EnterMainFunc`.
 */
import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import { UtilFunc } from '#common/UtilFunc';
import { SceneBase } from '#common/windows/SceneBase';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import Win1Loading from '../../../../resources/Win1/Win1Loading';
import { leaveFor } from './leaveFor';

class ViewFishing extends SceneBase {}
class ViewMain extends SceneBase {
  override onEnable(): void {
    // Cleared before the call, so that it runs only once and a function set during the call isn't
    // lost.
    const { EnterMainFunc } = UtilFunc;
    UtilFunc.EnterMainFunc = null;
    EnterMainFunc?.();
  }
}

test('leaving a room for a window of the lobby opens that window, even if the lobby is already loaded', async () => {
  const clock = ManualClock.install();
  vi.spyOn(SocketMananger, 'send').mockReturnValue(undefined);
  const instantiate = () => {
    const canvas = new Node();
    canvas.addComponent(ViewMain);
    return canvas;
  };
  const window = { instantiate: () => new Node() };
  await loadWindows({ 'scene/ViewMain': { instantiate }, 'Win1/Win1Loading': Win1Loading, 'Win1/Win1Task': window });
  enterScene('ViewFishing').node.addComponent(ViewFishing);
  gamestate.changeState(GameState.isexiting);
  // `GoType` 3 means a target in the lobby, here the window `Win1Task`.
  leaveFor({ key: 'jump', value: 1, params: [{ GoType: 3, GoTarget: 30004 }] });
  clock.play(1);
  await arrival();
  clock.play(1);
  expect([stage.scene?.name, Mgr.getwinName()[0]]).toEqual(['ViewMain', 'Win1Task']);
});
