import { KickPlayerReason as Reason } from '../../../proto/KickPlayerReason';
import { above } from '../../GameUtils/above';
import { G } from '../../GameUtils/G';
import { GameState, gamestate } from '../../GameUtils/gamestate';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { SocketMananger } from './SocketMananger';
import { whenSceneRuns } from './whenSceneRuns';

export function leaveLobby(): void {
  logInAgain('大厅');
}

export function leaveRoom(reason?: number): void {
  if (reason === Reason.ServerClose) {
    logInAgain('游戏内');
  } else if (reason === Reason.GameOperateError) {
    gamestate.changeState(GameState.unknown);
    above.ui.showMain();
    whenSceneRuns(() => above.ui.alert('tip_203'));
  } else if (reason === Reason.WinLimit && !isBeginner()) {
    above.room.setKicked();
    LNotificationCenter.postNotification(G.NotifyKey.ON_SERVER_KILL_PLAYER);
    above.ui.toast('tip_204');
  }
}

/** Whoever has only small cannons may stay in the smallest room, however rich. */
function isBeginner(): boolean {
  return above.room.isByOrCPL() && above.room.cached()?.Level === 1 && above.player.cannon() < 100;
}

function logInAgain(place: string): void {
  gamestate.changeState(GameState.unknown);
  whenSceneRuns(() => above.ui.alert('tip_202', () => SocketMananger.disconnect()));
  above.sendLogToServer([`玩家UserId = ${above.userId()}收到服务器${place}踢人的消息`]);
}
