import { scenes } from '#common/windows/scenes';
import { stage } from '#engine/Stage';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { forgetTyped } from '#network/socket/login';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { LoginWay } from '#proto/LoginWay';

/**
 * Logs in as a player whom the channel has named. Passwords and codes for another account aren't sent. Some channels name the player again
 * during the game: then nothing happens, unless it is another player.
 */
export function enterAs(account: string): void {
  const isPlaying = (stage.scene?.name ?? 'ViewLogin') !== 'ViewLogin';
  if (LS.get(G.cur_login_account) === account && (isPlaying || SocketMananger.getConnectState())) return;
  if (isPlaying) {
    SocketMananger.disconnect(false);
    scenes.load('ViewLogin', () => enterAs(account));
    return;
  }
  forgetTyped();
  LS.set(G.cur_login_type, LoginWay.account);
  LS.set(G.cur_login_account, account);
  SocketMgrSender.doConnect();
}
