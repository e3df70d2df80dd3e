/*
 * Checks the current password and the new one, which is typed twice, then asks the server for the
 * change.
 */
import { hasFault, textsIn } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';

/** Changes the account's password. */
export class Win2ChangePass extends WinBase {
  readonly current!: EditBox;
  readonly password!: EditBox;
  readonly again!: EditBox;

  async onSure(): Promise<void> {
    const [OldPasswd, NewPasswd, again] = textsIn(this.current, this.password, this.again);
    const isWrong = hasFault(
      [OldPasswd === '', '当前密码不能为空'],
      [NewPasswd === '' || again === '', '新密码不能为空，请重新输入'],
      [NewPasswd !== again, '两次输入的密码不一致，请重新输入'],
    );
    if (isWrong) return;
    // The success message and the closing wait for the answer. If the promise rejects, neither
    // happens and the window stays open.
    await this.ask('changePassword', { OldPasswd, NewPasswd });
    Mgr.alertTxt('修改成功');
    this.close();
  }
}
