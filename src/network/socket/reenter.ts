import { GameState, gamestate } from '#GameUtils/gamestate';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { Room } from '#GameUtils/ports/Room';
import { Ui } from '#GameUtils/ports/Ui';
import { empty } from '#GameUtils/values';
import { SocketMananger } from './SocketMananger';

/** Brings the player back to the place where the connection was lost. */
export function chkEnterFishByReconect(): void {
  // The server may still reserve a seat that the player has left. The answer to this message also brings what was won there.
  if (Ui.scene() === 'ViewMain') SocketMananger.send('LogoutResp', {});
  SocketMananger.sendHeld();
  if (Ui.scene() === 'ViewFishing') enterRoom();
  Channel.compensationOrder();
}

function enterRoom(): void {
  const room = Room.cached();
  if (!room || empty(room)) return;
  if (Room.isLittleGame()) {
    Ui.showMain();
    return;
  }
  // Nobody can join a contest that is running, or one that has ended.
  if (room.GameName === 'match' || gamestate.getstate() === GameState.result) return;
  const UserID = Player.id();
  if (!UserID || !room.ServerID) {
    Ui.alert('可能出现以下原因：\n 1.账号重复登录了\n 2.您网络不稳定\n 3.服务器进入维护中', () => {
      Room.clear();
      Ui.showLogin();
    });
    return;
  }
  const wasLeaving = gamestate.getstate() === GameState.isexiting;
  // The room observes the answer and builds itself again.
  SocketMananger.send('LoginResp', { UserID, ServerID: room.ServerID, AutoSit: true });
  SocketMananger.syncTime();
  // The request to leave the room, or its answer, was lost with the old connection.
  if (wasLeaving) SocketMananger.send('LogoutResp', {});
}
