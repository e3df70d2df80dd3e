import { AppConfig } from '#cfg/AppConfig';
import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { partnerGift } from '#rules/gifts';

/** This channel wants it in other words that a code works once. */
const inOtherWords = 10005;

/** Redeems a code. What it brings, or why it brings nothing, is told to the player wherever the answer finds them. */
export class Win1Exchange extends WinBase {
  readonly code!: EditBox;
  /** Only players of the partner's channels have it. */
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
