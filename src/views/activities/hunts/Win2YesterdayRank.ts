import type { RankList } from '#common/forms/RankList';
import { rankedIn } from '#common/forms/rankedIn';
import { WinBase } from '#common/windows/WinBase';

/** How a ranking of an event has ended yesterday. */
export class Win2YesterdayRank extends WinBase {
  readonly ranks!: RankList;

  private ranking = 204;

  /** The ranking's number. Before any hook. */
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
