import { credentials } from '#engine/host/credentials';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { forgetTyped } from '#network/socket/login';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import type { LoginWay } from '#proto/LoginWay';

interface Proof {
  /** Or the code that came by SMS, for a login by phone and code. */
  password?: string;
  /** Of a sign-up. */
  phone?: string;
  code?: string;
}

/** Logs in with an account or a phone number. The proof serves this login alone and is never stored: later the server knows the device. */
export function logInAs(account: string, way: LoginWay, { password = '', phone = '', code = '' }: Proof = {}): void {
  forgetTyped();
  credentials.set(G.cur_login_pwd, password);
  credentials.set(G.phone, phone);
  credentials.set(G.phoneCode, code);
  LS.set(G.cur_login_type, way);
  LS.set(G.cur_login_account, account);
  SocketMgrSender.doConnect();
}
