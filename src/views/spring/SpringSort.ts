import type { LogEntry } from '#common/forms/LogLine';
import type { RankList } from '#common/forms/RankList';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { FestivalPage } from '../festivals/FestivalPage';
import { beastRanks } from './beastRanks';
import { catchNews } from './catchNews';

/** Ranks the players who have won most from the beast: today, with a single catch, and during the whole festival. */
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

  /** List 0 is today's gold. Other numbers are the server's types. */
  onToggleChecked(_event: unknown, list: string): void {
    this.list = Number(list);
    this.refresh();
  }

  onBtnYest(): void {
    Mgr.showWin2('Win2DeSpringYester');
  }
}
