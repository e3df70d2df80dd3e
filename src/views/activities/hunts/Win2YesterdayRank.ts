import type { RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { WinBase } from '#common/windows/WinBase';

/** Shows yesterday's final ranking of an event. */
export class Win2YesterdayRank extends WinBase {
  readonly ranks!: RankList;

  private ranking = 204;

  /** Sets the ranking's id. Must be called before the window opens. */
  setRankType(ranking: number): void {
    this.ranking = ranking;
  }

  override onLoad(): void {
    this.asks(
      'RankListInfoReq',
      (ranking) => {
        if (ranking.ID === this.ranking) this.ranks.fill(...rankedIn(ranking));
      },
      () => ({ ID: this.ranking }),
    );
  }
}
