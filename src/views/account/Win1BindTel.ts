import type { ItemStrip } from '#common/forms/ItemStrip';
import { hasFault } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { UserData } from '#data/UserData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { chkValidCode } from '#GameUtils/texts';
import { verifyPhoneNum } from '#rules/typed';

/** Binds a phone number to an account that has none. With it the player can log in on any device. */
export class Win1BindTel extends WinBase {
  readonly code!: SmsCode;
  readonly awards!: ItemStrip;

  override onLoad(): void {
    this.earns('BindPhoneReq');
    this.awards.fill((FuncCfg.getDefineValue('BindPhone')?.Value5 ?? []) as [number, number][]);
  }

  /** Binds the phone number. The player learns of it even if the window closes before the answer. */
  onSure(): void {
    const { phoneBox, string: Code } = this.code;
    // The page may have been reloaded since the code was requested. The server knows to which number it was sent.
    const Phone = phoneBox?.string ?? '';
    const isWrong = hasFault([!verifyPhoneNum(Phone), '请输入正确的手机号'], [!chkValidCode(Code), '请输入正确的验证码']);
    if (isWrong) return;
    const answered = () => {
      UserData.setPhone(Phone);
      for (const key of [NotifyKey.ON_UPDATE_BIND_PHONE, NotifyKey.ON_UPDATE_USER_INFO]) LNotificationCenter.postNotification(key);
      Mgr.alertTxt('手机号绑定成功');
      if (this.isValid) this.close();
    };
    request({ owner: this, name: 'BindPhoneReq', body: { Phone, Code }, answered });
  }
}
