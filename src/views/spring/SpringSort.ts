import type { LogEntry } from '#common/forms/LogLine';
import type { RankList } from '#common/forms/RankList';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { FestivalPage } from '../festivals/FestivalPage';
import { beastRanks } from './beastRanks';
import { catchNews } from './catchNews';

/** Who has won most from the beast: of the day, at once, and while the festival runs. */
export class SpringSort extends FestivalPage {
  readonly ranks!: RankList;
  readonly news!: Rows<LogEntry>;

  private list = 0;

  override onLoad(): void {
    this.asks('YearMonsterRankReq', (ranks) => this.list === 0 && this.ranks.fill(...beastRanks(ranks)), { Today: true });
    this.asks(
      'YearMonsterRankListReq',
      (ranks) => this.list > 0 && this.ranks.fill(...beastRanks(ranks)),
      () => ({ RankType: this.list || 1 }),
    );
    this.asks('YearMonsterRecordResp', (catches) => this.news.fill(catchNews(catches)));
  }

  /** 0 for the day's gold, else the list's type. */
  onToggleChecked(_event: unknown, list: string): void {
    this.list = Number(list);
    this.refresh();
  }

  onBtnYest(): void {
    Mgr.showWin2('Win2DeSpringYester');
  }
}
