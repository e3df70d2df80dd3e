import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { SocketMgrHandler } from '#network/socket/SocketMgrHandler';
import { partnerGift } from '#rules/gifts';

/** Marks the next answer as one to the partner's code. */
const partner = 1;

/** A gift for players of a partner's channels. The result is shown even if this window is closed before the answer. */
export class Win2IQIYIAwards extends WinBase {
  readonly list!: Rows<Winnable>;

  override onLoad(): void {
    this.list.fill(partnerGift.awards.map((award) => ({ award })));
  }

  onGetBtnClicked(): void {
    SocketMgrHandler.activityUseCodeType = partner;
    this.sends('ActivityUseCode', { Code: partnerGift.code });
    this.close();
  }
}
