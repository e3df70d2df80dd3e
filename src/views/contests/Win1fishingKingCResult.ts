/*
 * Fills a window from one reply of the server and keeps that reply, because closing needs it
 * again: `onCloseBtnClicked` takes the awards to show from it. If `init` hasn't run by then, the
 * list of awards is empty.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { RankList } from '#common/forms/RankList';
import { awardsIn } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { rankedKing } from './rankedKing';

type Result = ResponseOf<'FishKingCompeteResultResp'>;

/** The result of the fishing kings' contest, for players who took part. The prizes are already paid, and are shown when it closes. */
export class Win1fishingKingCResult extends WinBase {
  /** "won" or "lost". */
  readonly end!: Faces;
  readonly place!: Label;
  readonly awards!: ItemStrip;
  readonly ranks!: RankList;

  private result: Result | null = null;

  init(result: Result, task: number): void {
    this.result = result;
    const { UserInfo: own, RankList: best } = result;
    // A place of 0 counts as lost, just like a missing place or a missing entry of the player.
    this.end.shown = own?.ID ? 'won' : 'lost';
    say(this.place, 'game_83', own?.ID ?? 0);
    this.awards.fill(own?.Award);
    // The player's own row takes its face from the local record, not from the reply.
    this.ranks.fill(
      best.map((one) => rankedKing(one, task)),
      own ? { ...rankedKing(own, task), face: PlayerRecord.FaceID() } : null,
    );
  }

  onCloseBtnClicked(): void {
    this.close();
    Mgr.showWin3AlertDrop(this.result ? awardsIn(this.result) : [], null, false);
  }
}
