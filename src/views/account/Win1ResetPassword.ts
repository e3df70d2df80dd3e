/*
 * Checks the passwords, the number and the code on the device, then posts them to the web backend.
 * The window does not close itself, whatever the answer is.
 */
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { hasFault, textsIn } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { askWeb } from '#common/page/askWeb';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import { verifyPhoneNum } from '#rules/typed';

/** Sets a new password for an account with the help of its phone. */
export class Win1ResetPassword extends WinBase {
  readonly password!: EditBox;
  readonly again!: EditBox;
  readonly phone!: EditBox;
  readonly code!: SmsCode;

  async onOKBtnClicked(): Promise<void> {
    const [pwd, again, phone, code] = textsIn(this.password, this.again, this.phone, this.code);
    // An empty field has its own message ahead of the stricter check on the same field, so the
    // player learns first that something is absent.
    const isWrong = hasFault(
      [pwd === '', '密码不能为空，请重新输入'],
      [again === '', '确认密码不能为空，请重新输入'],
      [pwd !== again, '两次输入的密码不一致，请重新输入'],
      [phone === '', '手机号码不能为空，请重新输入'],
      [!verifyPhoneNum(phone), '请输入正确的手机号'],
      [code === '', '请输入验证码'],
    );
    if (!isWrong) await askWeb(Cfg_Ver.RestPasswordUrl(), { pwd, phone, code });
  }
}
