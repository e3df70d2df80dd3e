/*
 * Offers three ways to log in within one window and passes the chosen one to logInAs. The login
 * type is the shared state: it decides which boxes are visible, which faults are looked for and
 * which texts are sent. It has to change together with a call of upView(), or the visible boxes
 * would no longer match the checks.
 */
import { hasFault, textsIn } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import { chkValidCode } from '#GameUtils/texts';
import { LoginWay } from '#proto/LoginWay';
import { verifyPhoneNum } from '#rules/typed';
import { logInAs } from '../login/logInAs';

/** Logs in with an account's name and password, or with a phone number and its password or a code. */
export class Win1Aclogin extends WinBase {
  readonly account!: EditBox;
  readonly phone!: EditBox;
  readonly password!: EditBox;
  readonly code!: SmsCode;

  private loginType = LoginWay.account;

  override onLoad(): void {
    this.upView();
  }

  /**
   * The type arrives as text and has to be the number of a LoginWay.
   */
  checkLogintype(_event: unknown, type: string): void {
    this.loginType = Number(type);
    this.upView();
  }

  onLoginclick(): void {
    const { loginType } = this;
    const [account, phone, password, code] = textsIn(this.account, this.phone, this.password, this.code);
    const isByName = loginType === LoginWay.account;
    const isByCode = loginType === LoginWay.phoneAndCode;
    // All four boxes are read, hidden ones too, so each condition also names the login type to
    // which it applies.
    const isWrong = hasFault(
      [isByName && account === '', 'UniqueID不能为空，请重新输入'],
      [!isByName && phone === '', '手机号码不能为空，请重新输入'],
      [!isByName && !verifyPhoneNum(phone), '手机号码有误，请重填'],
      [loginType === LoginWay.phoneAndPassword && password === '', '密码不能为空，请重新输入'],
      [isByCode && code === '', '请输入验证码'],
      [isByCode && !chkValidCode(code), '验证码有误，请重填'],
    );
    // A code travels in the password field, and the login type tells the two apart.
    if (!isWrong) logInAs(isByName ? account : phone, loginType, { password: isByCode ? code : password });
  }

  onResetPassclick(): void {
    Mgr.showWin1('Win1ResetPassword');
  }

  private upView(): void {
    const { account, phone, password, code, loginType } = this;
    // Switching empties every box, so nothing typed for one way is left in a box that is now
    // hidden.
    for (const box of [account, phone, password, code]) box.string = '';
    account.node.active = loginType === LoginWay.account;
    phone.node.active = loginType !== LoginWay.account;
    password.node.active = loginType !== LoginWay.phoneAndCode;
    code.node.active = loginType === LoginWay.phoneAndCode;
  }
}
