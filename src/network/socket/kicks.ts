import { G } from '#GameUtils/G';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { Room } from '#GameUtils/ports/Room';
import { Ui } from '#GameUtils/ports/Ui';
import { KickPlayerReason as Reason } from '#proto/KickPlayerReason';
import { SocketMananger } from './SocketMananger';
import { whenSceneRuns } from './whenSceneRuns';

export function leaveLobby(): void {
  logInAgain('大厅');
}

/** Called when the server throws the player out of a room. A reason of 0 isn't transmitted, so it may be missing. */
export function leaveRoom(reason: number = Reason.ServerClose): void {
  if (reason === Reason.ServerClose) {
    logInAgain('游戏内');
  } else if (reason === Reason.GameOperateError) {
    gamestate.changeState(GameState.unknown);
    Ui.showMain();
    whenSceneRuns(() => Ui.alert('tip_203'));
  } else if (reason === Reason.WinLimit && !isBeginner()) {
    const tooRich = 'tip_204';
    Room.setKicked(tooRich);
    LNotificationCenter.postNotification(G.NotifyKey.ON_SERVER_KILL_PLAYER);
    Ui.toast(tooRich);
  }
}

/** Players who only have small cannons may stay in the smallest room, however much gold they have. */
function isBeginner(): boolean {
  return Room.isByOrCPL() && Room.cached()?.Level === 1 && Player.cannon() < 100;
}

function logInAgain(place: string): void {
  gamestate.changeState(GameState.unknown);
  // In this state the player can neither fire nor leave the room, so no other window may replace the message.
  Ui.disconnected('tip_202', [], () => SocketMananger.disconnect());
  Channel.sendLogToServer([`玩家UserId = ${Player.id()}收到服务器${place}踢人的消息`]);
}
