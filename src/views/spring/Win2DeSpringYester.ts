import type { RankList } from '#common/forms/RankList';
import { WinBase } from '#common/windows/WinBase';
import { beastRanks } from './beastRanks';

/** Yesterday's rankings of the spring festival: the most gold from the beast in all, and the most with a single catch. */
export class Win2DeSpringYester extends WinBase {
  readonly ranks!: RankList;

  private isBest = false;

  override onLoad(): void {
    this.asks('YearMonsterRankReq', (ranks) => !this.isBest && this.ranks.fill(...beastRanks(ranks)), { Today: false });
    this.asks('YearMonsterRankListReq', (ranks) => this.isBest && this.ranks.fill(...beastRanks(ranks)), { RankType: 2 });
  }

  onToggleChecked(_event: unknown, list: string): void {
    this.isBest = list === '2';
    this.refresh();
  }
}
