import { AppConfig } from '#cfg/AppConfig';
import { credentials } from '#engine/host/credentials';
import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { i18nMgr } from '#i18n/i18nMgr';
import { LoginWay } from '#proto/LoginWay';
import type { Draft, RequestOf } from '#proto/messages';
import { getUUID } from './deviceId';
import { SocketMananger } from './SocketMananger';

type Identity = Pick<Draft<RequestOf<'LoginFastReq'>>, 'UniqueID' | 'LoginPass' | 'AccountType' | 'Phone' | 'Code'>;

/** Sent if there is no password. */
const none = '0';

/** The keys under which passwords, phone numbers and codes are stored until the login. */
const typed = [G.cur_login_pwd, G.phone, G.phoneCode];

/**
 * The identity of the last login. A restored connection must use it again: the stored one may have been changed by another tab with the
 * game.
 */
let identity: Identity | null = null;

/** Logs in with the stored account, or again with the last one if a lost connection is being restored. */
export function do_login(): void {
  const again = SocketMananger.isReconecting;
  if (!again || !identity) identity = chooseIdentity();
  consoleLog('发送登陆消息');
  SocketMananger.send(again ? 'ReconnectLoginFastReq' : 'LoginFastReq', {
    ...identity,
    SpreaderID: AppConfig.release.APP_CHANEL,
    MachineID: getUUID(),
    NickName: '1',
    FaceUrl: '1',
    ClientIP: '1',
    Platform: 1,
    LoginType: 2,
    Version: AppConfig.release.APP_RELEASE_VER,
    Language: i18nMgr.getLanType(),
  });
}

/** Returns a text that identifies the player of the next login. */
export function nextPlayer(): string {
  const { AccountType = LoginWay.visitor, UniqueID } = chooseIdentity();
  return `${AccountType} ${UniqueID}`;
}

/** Forgets the account, so that the player must type it and its password again. */
export function forgetAccount(): void {
  LS.set(G.cur_login_account, '');
  forgetTyped();
}

/** Removes passwords and codes after the login. They are only needed once, because the server then knows the device. */
export function forgetTyped(): void {
  for (const key of typed) credentials.remove(key);
  if (identity) identity = { UniqueID: identity.UniqueID, AccountType: identity.AccountType, LoginPass: none };
}

/** Called when a player who logs in with a phone number has changed it. */
export function changeAccount(from: string, to: string): void {
  if (identity?.UniqueID === from) identity = { ...identity, UniqueID: to };
  for (const key of [G.cur_login_account, G.last_login_account]) if (LS.get(key) === from) LS.set(key, to);
}

function chooseIdentity(): Identity {
  const way = Number(LS.get(G.cur_login_type));
  const account = way === LoginWay.visitor ? getUUID() : LS.get(G.cur_login_account, '');
  LS.set(G.cur_login_account, account);
  if (way === LoginWay.visitor) return { UniqueID: account, LoginPass: none };
  const [password, phone, code] = typed.map((key) => credentials.get(key) || undefined);
  return { UniqueID: account, LoginPass: password ?? none, AccountType: way, Phone: phone, Code: code };
}
