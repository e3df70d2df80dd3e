import { above } from '../../GameUtils/above';
import { empty } from '../../GameUtils/func/values';
import { GlobalTimer } from '../../GameUtils/GlobalTimer';
import { GameState, gamestate } from '../../GameUtils/gamestate';
import { SocketMananger } from './SocketMananger';

/** Brings the player back to where the connection was lost. */
export function reenter(): void {
  SocketMananger.sendHeld();
  if (above.ui.scene() === 'ViewFishing') enterRoom();
  above.channel.compensationOrder();
}

function enterRoom(): void {
  const room = above.room.cached();
  if (!room || empty(room)) return;
  if (above.room.isLittleGame()) {
    above.ui.showMain();
    return;
  }
  // Nobody takes a seat in a running contest, or after the result.
  if (room.GameName === 'match' || gamestate.getstate() === GameState.result) return;
  const UserID = above.userId();
  if (!UserID || !room.ServerID) {
    above.ui.alert('可能出现以下原因：\n 1.账号重复登录了\n 2.您网络不稳定\n 3.服务器进入维护中', () => {
      above.room.clear();
      above.ui.showLogin();
    });
    return;
  }
  // Its answer, which the room observes, builds the room anew.
  SocketMananger.send('LoginResp', { UserID, ServerID: room.ServerID, AutoSit: true });
  SocketMananger.send('SyncTime', { ClientTime: GlobalTimer.getClientTimer() });
}
