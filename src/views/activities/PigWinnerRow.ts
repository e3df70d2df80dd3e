import { RowBase } from '#common/forms/Rows';
import { setVipBadge } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToLnDHMNew } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { say } from '#i18n/say';
import type { PigWinner } from './Activity3022';

/** The names of the rooms by their levels; those above are the last. */
const rooms = { 2: 'game_85', 3: 'game_86' } as const;

/** Who has won a share of a golden pig's pool. The greatest stands out. */
export class PigWinnerRow extends RowBase<PigWinner> {
  readonly frame!: Faces;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly ago!: Label;
  readonly room!: Label;
  readonly share!: Label;
  readonly gold!: Label;

  show({ NickName = '', VipLevel = 0, TimeStamp = 0, Scene = 0, Proportion = 0, Score = 0 }: PigWinner, index: number): void {
    this.frame.shown = index === 0 ? 'best' : 'row';
    setVipBadge(this.badge, VipLevel);
    this.words.string = hideNickStr(NickName);
    this.ago.string = fmtSecToLnDHMNew(TimeStamp, GlobalTimer.getServerTimeM());
    say(this.room, rooms[Scene as keyof typeof rooms] ?? 'game_87');
    say(this.share, 'pig_share', Proportion);
    this.gold.string = fullNumber(Score);
  }
}
