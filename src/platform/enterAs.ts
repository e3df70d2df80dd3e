import { LoginWay } from '../../proto/LoginWay';
import { G } from '../GameUtils/G';
import { LS } from '../GameUtils/LS';
import { forgetTyped } from '../network/socket/login';
import { SocketMgrSender } from '../network/socket/SocketMgrSender';

/** Logs in as a player whom the channel has named. What was typed for another account is not sent along. */
export function enterAs(account: string): void {
  forgetTyped();
  LS.set(G.cur_login_type, LoginWay.account);
  LS.set(G.cur_login_account, account);
  SocketMgrSender.doConnect();
}
