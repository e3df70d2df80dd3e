import { RowBase } from '#common/forms/Rows';
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { setVipBadge } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToLnDHMNew } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { hideNickStr } from '#GameUtils/texts';
import type { ChestWinner } from './Activity3061';
import type { ChestPrize } from './ChestPrize';

/** Who has won a prize, and how long ago. The greatest stands out. */
export class ChestWinnerRow extends RowBase<ChestWinner> {
  readonly frame!: Faces;
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly ago!: Label;
  readonly prize!: ChestPrize;

  show({ FaceID = 0, VipLevel = 0, NickName = '', RecordTime = 0, prize }: ChestWinner, index: number): void {
    this.frame.shown = index === 0 ? 'best' : 'row';
    this.head.setHead(FaceID);
    setVipBadge(this.badge, VipLevel);
    this.words.string = hideNickStr(NickName);
    this.ago.string = fmtSecToLnDHMNew(RecordTime, GlobalTimer.getServerTimeM());
    this.prize.node.active = prize !== undefined;
    if (prize) this.prize.show(prize);
  }
}
