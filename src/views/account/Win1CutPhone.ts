/*
 * Moves an account from one phone number to another in two steps that share one confirm handler.
 * While `first` is active, `onSure` has the current number's code checked, and success swaps
 * `first` for `second`. The second step posts both numbers, both codes and a password. The current
 * number and code therefore have to stay in their control after it is hidden.
 */
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { hasFault, textsIn } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { Mgr } from '#common/Mgr';
import { askWeb } from '#common/page/askWeb';
import { WinBase } from '#common/windows/WinBase';
import { SavedAccounts } from '#data/SavedAccounts';
import { UserData } from '#data/UserData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import { chkValidCode } from '#GameUtils/texts';
import { changeAccount } from '#network/socket/login';
import { verifyPhoneNum } from '#rules/typed';

/** Replaces the account's phone number. The player enters a code that was sent to the old number, then one sent to the new number. */
export class Win1CutPhone extends WinBase {
  readonly first!: Node;
  readonly second!: Node;
  readonly currentCode!: SmsCode;
  readonly newCode!: SmsCode;
  readonly password!: EditBox;
  readonly again!: EditBox;

  onSure(): Promise<void> {
    return this.first.active ? this.proveCurrent() : this.bindNew();
  }

  private async proveCurrent(): Promise<void> {
    const { phone, string: code } = this.currentCode;
    // The order matters: a faulty number or code sends no request, and `isValid` is read after the
    // wait, because the window may have been closed meanwhile.
    if (isWrong(this.currentCode) || !(await askWeb(Cfg_Ver.OldPCodeUrl(phone, code))) || !this.isValid) return;
    this.first.active = false;
    this.second.active = true;
  }

  private async bindNew(): Promise<void> {
    const { currentCode, newCode } = this;
    const [pwd, again] = textsIn(this.password, this.again);
    const hasFaults =
      isWrong(newCode) ||
      hasFault(
        [pwd === '', '密码不能为空，请重新输入'],
        [again === '', '确认密码不能为空，请重新输入'],
        [pwd !== again, '两次输入的密码不一致，请重新输入'],
      );
    if (hasFaults) return;
    const newphone = newCode.phone;
    const form = { oldphone: currentCode.phone, oldcode: currentCode.string, newphone, code: newCode.string, pwd };
    if (!(await askWeb(Cfg_Ver.NewPCodeUrl1(), form))) return;
    // The number has changed on the server by now, so these updates run even if the window is
    // gone. Only `close` needs it.
    UserData.setPhone(newphone);
    SavedAccounts.rename(currentCode.phone, newphone);
    changeAccount(currentCode.phone, newphone);
    Mgr.alertTxt('手机号修改成功');
    if (this.isValid) this.close();
  }
}

const isWrong = ({ phone, string }: SmsCode) =>
  hasFault([!verifyPhoneNum(phone), '请输入正确的手机号'], [!chkValidCode(string), '请输入正确的验证码']);
