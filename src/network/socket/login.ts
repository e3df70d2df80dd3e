import { credentials } from '#engine/host/credentials';
import { AppConfig } from '../../cfg/AppConfig';
import { consoleLog } from '../../GameUtils/consoleLog';
import { G } from '../../GameUtils/G';
import { LS } from '../../GameUtils/LS';
import { i18nMgr } from '../../i18n/i18nMgr';
import { deviceId } from './deviceId';
import { SocketMananger } from './SocketMananger';

interface Identity {
  /** The account's name; for a visitor the device's id. */
  UniqueID: string;
  /** A password or a code that was typed, else "0". */
  LoginPass: string;
}

const none = '0';

/** Who logged in last. A restored connection needs the same one, though another page of the game may have stored its own meanwhile. */
let identity: Identity | null = null;

/** Logs in as whom the login scene has stored, or again after a lost connection. */
export function sendLogin(): void {
  const again = SocketMananger.isReconecting;
  if (!again || !identity) identity = chooseIdentity();
  consoleLog('发送登陆消息');
  SocketMananger.send(again ? 'ReconnectLoginFastReq' : 'LoginFastReq', {
    ...identity,
    SpreaderID: AppConfig.release.APP_CHANEL,
    MachineID: deviceId(),
    NickName: '1',
    FaceUrl: '1',
    ClientIP: '1',
    Platform: 1,
    LoginType: 2,
    Version: AppConfig.release.APP_RELEASE_VER,
    Language: i18nMgr.getLanType(),
  });
}

/** Has the player type the account and its password anew. */
export function forgetAccount(): void {
  LS.set(G.cur_login_account, '');
  credentials.remove(G.cur_login_pwd);
}

function chooseIdentity(): Identity {
  const isVisitor = Number(LS.get(G.cur_login_type)) === 0;
  const chosen = isVisitor
    ? { UniqueID: deviceId(), LoginPass: none }
    : { UniqueID: LS.get(G.cur_login_account, ''), LoginPass: credentials.get(G.cur_login_pwd) || none };
  LS.set(G.cur_login_account, chosen.UniqueID);
  return chosen;
}
