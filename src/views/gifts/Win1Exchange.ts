import { AppConfig } from '#cfg/AppConfig';
import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import { partnerGift } from '#rules/gifts';

/** Redeems a code. What it brings, or why it brings nothing, is told to the player wherever the answer finds them. */
export class Win1Exchange extends WinBase {
  readonly code!: EditBox;
  /** Only players of the partner's channels have it. */
  readonly partner!: Node;

  override onLoad(): void {
    this.partner.active = partnerGift.channels.includes(AppConfig.release.APP_PLAT);
  }

  onPartnerGift(): void {
    Mgr.showWin2('Win2IQIYIAwards');
  }

  onChangeBtnClicked(): void {
    const Code = this.code.string;
    if (!hasFault([Code === '', 'tip_613'], [!/^\w*$/.test(Code), 'tip_614'])) this.sends('ActivityUseCode', { Code });
  }
}
