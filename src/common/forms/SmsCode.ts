import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import type { EditBox } from '#engine/controls/EditBox';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { say } from '#i18n/say';
import type { CodePurpose } from '#proto/CodePurpose';
import { verifyPhoneNum } from '#rules/typed';
import { askWeb } from '../page/askWeb';
import { hasFault } from './input';

/** Seconds until the player can request another code. */
const restAfterCode = 60;

/** A box for the code that comes by SMS, with the button that sends it. */
export class SmsCode extends Component {
  readonly digits!: EditBox;
  readonly button!: Button;
  readonly words!: Label;
  /** The box in which the player types their phone number. */
  phoneBox: EditBox | null = null;
  purpose: CodePurpose = 1;

  /** The phone number that the latest code was sent to, or empty. */
  phone = '';
  private restsUntil = 0;

  get string(): string {
    return this.digits.string;
  }
  set string(text: string) {
    this.digits.string = text;
  }

  override onEnable(): void {
    this.showRest();
  }

  /** Sends a code. The button is disabled at once; if no code could be sent, it is enabled again. */
  async onSend(): Promise<void> {
    const phone = this.phoneBox?.string ?? '';
    if (hasFault([phone === '', '请输入手机号'], [!verifyPhoneNum(phone), '请输入正确的手机号'])) return;
    this.restsUntil = clock.now() + restAfterCode * 1000;
    this.schedule(this.showRest, 0.25);
    this.showRest();
    const isSent = await askWeb(Cfg_Ver.CodeUrl(phone, this.purpose));
    if (!this.isValid) return;
    if (isSent) this.phone = phone;
    else this.restsUntil = 0;
  }

  private readonly showRest = (): void => {
    const seconds = Math.ceil((this.restsUntil - clock.now()) / 1000);
    this.button.interactable = seconds <= 0;
    if (seconds > 0) say(this.words, '{a}秒', seconds);
    else {
      say(this.words, '获取验证码');
      this.unschedule(this.showRest);
    }
  };
}
