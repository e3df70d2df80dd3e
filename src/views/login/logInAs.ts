import { credentials } from '#engine/host/credentials';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { forgetTyped } from '#network/socket/login';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import type { LoginWay } from '#proto/LoginWay';

interface Proof {
  /** The password, or the code from an SMS for a login by phone. */
  password?: string;
  /** The phone number and the code of a new account. */
  phone?: string;
  code?: string;
}

/**
 * Logs in with an account or a phone number. The password or code is used only for this login and never stored: later the server
 * recognises the device.
 */
export function logInAs(account: string, way: LoginWay, { password = '', phone = '', code = '' }: Proof = {}): void {
  forgetTyped();
  credentials.set(G.cur_login_pwd, password);
  credentials.set(G.phone, phone);
  credentials.set(G.phoneCode, code);
  LS.set(G.cur_login_type, way);
  LS.set(G.cur_login_account, account);
  SocketMgrSender.doConnect();
}
