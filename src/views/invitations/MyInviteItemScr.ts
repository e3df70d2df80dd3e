import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import { growthAwards } from './InviteGiftScr';

export interface Friend {
  readonly NickName?: string;
  readonly VipLevel?: number;
}

/** Every friend brings the same as they grow. */
export class MyInviteItemScr extends RowBase<Friend> {
  readonly nameLabel!: Label;
  readonly vip!: Label;
  readonly awards!: ItemStrip;

  show({ NickName = '', VipLevel = 0 }: Friend): void {
    this.nameLabel.string = NickName;
    this.vip.string = `VIP${VipLevel}`;
    this.awards.fill(growthAwards().map(({ Award }) => Award[0]));
  }
}
