import type { TextKey } from '#cache/names';
import { fmtSecToDate } from '#GameUtils/dates';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import { i18nMgr } from '#i18n/i18nMgr';
import { ErrorCodeType as Code } from '#proto/ErrorCodeType';
import { Ln } from './Ln';
import { forgetAccount } from './login';
import { SocketMananger } from './SocketMananger';
import { whenSceneRuns } from './whenSceneRuns';

/** Special reactions to certain errors, before the usual one. If a function returns true, nothing else happens. */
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

/** The texts for errors of invitations, which aren't in `Ln`. */
const further: Partial<Record<Code, TextKey>> = {
  [Code.BindInvite_TimeOut]: 'invite_too_late',
  [Code.BindInvite_UserMax]: 'invite_full',
};

/** Tells the player why the server has refused something, and reacts to it. */
export function handleServerError(code: number): void {
  Ui.waiting(false);
  if (special[code as Code]?.()) return;
  const entry = Ln.getErrorCode(code);
  if (entry?.extra) forgetAccount();
  const text = entry?.desc ?? further[code as Code] ?? 'server_94';
  const params = text === 'server_94' ? [code] : [];
  const isLogin = !SocketMananger.loggedIn;
  const closes = entry?.socket === false || code === Code.Version_Update;
  // The server would refuse the next login, too.
  if (isLogin && closes) {
    endGame(text, params);
    return;
  }
  Ui.toast(text, params);
  // If the player is in the game, the connection is then restored. The server may be available again soon; otherwise it will refuse the
  // login for good.
  if (isLogin || closes) SocketMananger.disconnect();
}

/**
 * Closes the connection without restoring it. Otherwise, the server would refuse it again, or two devices with the same account would throw
 * each other out for ever. In other scenes than the login, the player is sent there.
 */
function endGame(text: string, params: (string | number)[] = []): true {
  SocketMananger.disconnect(false);
  whenSceneRuns(() => {
    if (Ui.scene() === 'ViewLogin') Ui.toast(text, params);
    else Ui.disconnected(text, params);
  });
  return true;
}

/**
 * Called when somebody has logged in with this account on another device. The connection isn't restored, because the two devices would
 * throw each other out for ever.
 */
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

/**
 * At a login, the account is forgotten. If the player is logged in already, the old password was mistyped while setting a new one; then
 * only a message is shown.
 */
function refusePassword(): boolean {
  if (SocketMananger.loggedIn) Ui.toast('server_3');
  else forgetAccount();
  return SocketMananger.loggedIn;
}

/** Called when the client shows other amounts of gold than the server knows: requests the right ones. */
function refreshPlayer(): void {
  SocketMananger.send('UserInfo', { UserID: Player.id() });
  Ui.alert('server_35', () => Ui.showMain());
}

/** Called when the account is being deleted. Until that is done, the player can cancel the deletion. */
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
