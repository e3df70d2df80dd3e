import { RowBase } from '#common/forms/Rows';
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { setVipBadge } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToLnDHMNew } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

export type StarWinner = ResponseOf<'GhostKingBossRankGameResp'>['RankInfo'][number];

/** Who has won a share of the Rock Star's pool. The greatest stands out. */
export class Win1HumanSkeleonItem extends RowBase<StarWinner> {
  readonly frame!: Faces;
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly ago!: Label;
  readonly share!: Label;
  readonly gold!: Label;

  show({ FaceID = 0, VipLevel = 0, NickName = '', RecordTime = 0, ReturnMul = 0, Score = 0 }: StarWinner, index: number): void {
    this.frame.shown = index === 0 ? 'best' : 'row';
    this.head.setHead(FaceID);
    setVipBadge(this.badge, VipLevel);
    this.words.string = hideNickStr(NickName);
    this.ago.string = fmtSecToLnDHMNew(RecordTime, GlobalTimer.getServerTimeM());
    say(this.share, 'pig_share', ReturnMul);
    this.gold.string = fullNumber(Score);
  }
}
