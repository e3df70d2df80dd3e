/*
 * Fills the parts that rows about winners have in common. `RowBase.fill` calls a subclass's
 * `show`, which can hand its record to `showWinner` together with the time, as `Winner` has no
 * field for it.
 */
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToLnDHMNew } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { hideNickStr } from '#GameUtils/texts';
import type { ComHeadItem } from '../items/ComHeadItem';
import { setVipBadge } from '../res/loading';
import { RowBase } from './Rows';

interface Winner {
  readonly NickName?: string;
  readonly VipLevel?: number;
  readonly FaceID?: number;
}

/** A row that shows who has won something, and how long ago. The greatest win comes first and stands out. */
export abstract class WinnerRow<Data extends Winner> extends RowBase<Data> {
  readonly frame!: Faces;
  /**
   * May stay null in a row without a portrait; `FaceID` is then ignored.
   */
  readonly head: ComHeadItem | null = null;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly ago!: Label;

  /**
   * The defaults matter because rows are reused: a missing field must overwrite what the previous
   * record left. `time` is measured against the server's clock, so it must be in the same unit.
   */
  protected showWinner({ NickName = '', VipLevel = 0, FaceID = 0 }: Winner, time: number, index: number): void {
    this.frame.shown = index === 0 ? 'best' : 'row';
    this.head?.setHead(FaceID);
    setVipBadge(this.badge, VipLevel);
    this.words.string = hideNickStr(NickName);
    this.ago.string = fmtSecToLnDHMNew(time, GlobalTimer.getServerTimeM());
  }
}
