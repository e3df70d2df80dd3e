import { fmtSecToDate } from '#GameUtils/dates';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import { i18nMgr } from '#i18n/i18nMgr';
import { ErrorCodeType as Code } from '#proto/ErrorCodeType';
import type { TextKey } from '../../../.cache/names';
import { Ln } from './Ln';
import { forgetAccount } from './login';
import { SocketMananger } from './SocketMananger';
import { whenSceneRuns } from './whenSceneRuns';

/** What some refusals do before the common rule; those that return true have said all. */
const special: Partial<Record<Code, () => unknown>> = {
  [Code.Passwd_Incorrect]: refusePassword,
  [Code.RepeatLogin]: yieldToOther,
  [Code.OtherMachineLogin]() {
    Channel.dateReport({ sdkName: 'onRepeatLogin' });
    return endGame('server_16');
  },
  [Code.BlackList_20]: askToKeepAccount,
  [Code.MonthCard_Award_Got]: () => true,
  [Code.Player_Max_Limit]: () => returnToLobby('server_36'),
  [Code.Match_Full_Table]: () => returnToLobby('server_69'),
  [Code.Gold_Min_Limit]: refreshPlayer,
  [Code.Gold_Max_Limit]: refreshPlayer,
  [Code.Vip_Min_Limit]: refreshPlayer,
};

/** Codes of invitations, which the common table leaves out. */
const further: Partial<Record<Code, TextKey>> = {
  [Code.BindInvite_TimeOut]: 'invite_too_late',
  [Code.BindInvite_UserMax]: 'invite_full',
};

/** Shows why the server refused something, and draws the consequences. */
export function handleServerError(code: number): void {
  Ui.waiting(false);
  if (special[code as Code]?.()) return;
  const entry = Ln.getErrorCode(code);
  if (entry?.extra) forgetAccount();
  const text = entry?.desc ?? further[code as Code] ?? 'server_94';
  const params = text === 'server_94' ? [code] : [];
  const isLogin = !SocketMananger.loggedIn;
  const closes = entry?.socket === false || code === Code.Version_Update;
  // The next login would be refused as well.
  if (isLogin && closes) {
    endGame(text, params);
    return;
  }
  Ui.toast(text, params);
  // In the game the connection is then restored: the server may be back soon, or refuse the login for good.
  if (isLogin || closes) SocketMananger.disconnect();
}

/**
 * Closes the connection for good: if it were restored, the server would refuse it again, or two devices would throw each
 * other out for ever. Outside the login scene the player is led there.
 */
function endGame(text: string, params: (string | number)[] = []): true {
  SocketMananger.disconnect(false);
  whenSceneRuns(() => {
    if (Ui.scene() === 'ViewLogin') Ui.toast(text, params);
    else Ui.disconnected(text, params);
  });
  return true;
}

/** Somebody has logged in with this account elsewhere. If the connection were restored, the two would throw each other out for ever. */
function yieldToOther(): true {
  SocketMananger.disconnect(false);
  Ui.showLogin();
  Ui.toast('您的账号在其他设备上登陆');
  return true;
}

function returnToLobby(text: string): void {
  Ui.showMain();
  whenSceneRuns(() => Ui.alert(text));
}

/** Of a login. In the game a player who wants another password has mistyped the old one, and stays. */
function refusePassword(): boolean {
  if (SocketMananger.loggedIn) Ui.toast('server_3');
  else forgetAccount();
  return SocketMananger.loggedIn;
}

/** The server knows other figures than the client. */
function refreshPlayer(): void {
  SocketMananger.send('UserInfo', { UserID: Player.id() });
  Ui.alert('server_35', () => Ui.showMain());
}

/** The account is being deleted; until that is done the player may take it back. */
function askToKeepAccount(): true {
  const end = fmtSecToDate(Player.deletionEnds() * 1000);
  const text = i18nMgr._getLabel('您的注销账号申请，已处于审核中，预计\n<color=#FF3600><size=27>{a}</c></size>完成注销，请耐心等待', [end]);
  if (Ui.scene() !== 'ViewLogin') return endGame(text);
  SocketMananger.disconnect(false);
  Ui.ask(text, '撤回注销', openWithdrawal, '确认');
  return true;
}

function openWithdrawal(): void {
  const withdrawal = 1;
  Ui.showWin2('Win2DeleteAccount', (window) => {
    const script = window.getComponent('Win2DeleteAccount') as { setWinType(type: number): void } | null;
    script?.setWinType(withdrawal);
  });
}
