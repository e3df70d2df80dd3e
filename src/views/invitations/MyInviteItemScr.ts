import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import { growthAwards } from './InviteGiftScr';

export interface Friend {
  readonly NickName?: string;
  readonly VipLevel?: number;
  /** The ids in `growthAwards` of the awards that the player has got for this friend. */
  readonly TaskID: readonly number[];
}

/** A friend and the awards for the friend's progress. Those that the player has got are ticked. */
export class MyInviteItemScr extends RowBase<Friend> {
  readonly nameLabel!: Label;
  readonly vip!: Label;
  readonly awards!: ItemStrip;

  show({ NickName = '', VipLevel = 0, TaskID }: Friend): void {
    this.nameLabel.string = NickName;
    this.vip.string = `VIP${VipLevel}`;
    const rows = growthAwards();
    this.awards.fill(rows.map(({ Award }) => Award[0]));
    this.awards.tick(rows.map(({ ID }) => TaskID.includes(ID)));
  }
}
