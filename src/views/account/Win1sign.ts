/*
 * Collects the data for a new account, checks it and starts a login by way of `signUp`. Platform
 * and channel decide whether a phone number is compulsory, and the placeholder and the validation
 * ask the same method, so hint and rule agree.
 */
import { AppConfig } from '#cfg/AppConfig';
import { hasFault, textsIn } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import { chkValidCode } from '#GameUtils/texts';
import { say } from '#i18n/say';
import { LoginWay } from '#proto/LoginWay';
import { chkValidString, verifyPhoneNum } from '#rules/typed';
import { logInAs } from '../login/logInAs';

const testChannel = 301;

/** Creates an account with a name and a password. */
export class Win1sign extends WinBase {
  readonly account!: EditBox;
  readonly password!: EditBox;
  readonly again!: EditBox;
  readonly phone!: EditBox;
  readonly code!: SmsCode;

  override start(): void {
    const { placeholderLabel } = this.phone;
    if (placeholderLabel && this.chkIsOnline()) say(placeholderLabel, '请输入手机号 (必填)');
  }

  onSignClick(): void {
    const [account, password, again, phone, code] = textsIn(this.account, this.password, this.again, this.phone, this.code);
    // An empty number is a fault only where a number is compulsory, but one that is filled in is
    // checked everywhere, together with its code. On platform 0, '' passes without a code, while
    // '1380000123' is refused.
    const isWrong = hasFault(
      [!chkValidString(account), '账户只能由数字、汉字、字母组成'],
      [password === '' || password !== again, '密码为空或两次密码不一致'],
      [phone === '' && this.chkIsOnline(), '请输入手机号'],
      [phone !== '' && !verifyPhoneNum(phone), '请输入正确的手机号'],
      [phone !== '' && !chkValidCode(code), '请输入正确的验证码'],
    );
    if (!isWrong) logInAs(account, LoginWay.signUp, { password, phone, code });
  }

  onLogin(): void {
    Mgr.showWin1('newLogin');
  }

  /** Whether real players use this platform and channel. Then every new account needs a phone number. */
  chkIsOnline(): boolean {
    // Both conditions must hold: platform 10003 with channel 301 does not count, nor does platform
    // 0 with another channel.
    const { APP_PLAT, APP_CHANEL } = AppConfig.release;
    return APP_PLAT !== 0 && APP_CHANEL !== testChannel;
  }
}
