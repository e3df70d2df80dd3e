import { AppConfig } from '#cfg/AppConfig';
import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { partnerGift } from '#rules/gifts';

/** The platform that needs another text to say that a code works only once. */
const inOtherWords = 10005;

/** Redeems a code. The result is shown even if this window is closed before the answer. */
export class Win1Exchange extends WinBase {
  readonly code!: EditBox;
  /** Shown only to players of the partner's channels. */
  readonly partner!: Node;
  readonly note!: Label;

  override onLoad(): void {
    const { APP_PLAT } = AppConfig.release;
    this.partner.active = partnerGift.channels.includes(APP_PLAT);
    if (APP_PLAT === inOtherWords) say(this.note, '注：兑换码只能领取一次奖励');
  }

  onPartnerGift(): void {
    Mgr.showWin2('Win2IQIYIAwards');
  }

  onChangeBtnClicked(): void {
    const Code = this.code.string;
    if (!hasFault([Code === '', 'tip_613'], [!/^\w*$/.test(Code), 'tip_614'])) this.sends('ActivityUseCode', { Code });
  }
}
