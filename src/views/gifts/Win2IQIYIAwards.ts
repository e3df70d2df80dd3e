import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { SocketMgrHandler } from '#network/socket/SocketMgrHandler';
import { partnerGift } from '#rules/gifts';

/** The answer to this code is the partner's. */
const partner = 1;

/** A gift for players of a partner's channels. What the code brings is told wherever the answer finds them. */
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
