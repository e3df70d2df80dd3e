import type { Marquee } from '#common/forms/Marquee';
import type { RankList } from '#common/forms/RankList';
import { Mgr } from '#common/Mgr';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { i18nMgr } from '#i18n/i18nMgr';
import { FestivalPage } from '../festivals/FestivalPage';
import { beastRanks } from './beastRanks';
import { CatchNews } from './CatchNews';

/** Who has won most from the beast: of the day, at once, and while the festival runs. */
export class SpringSort extends FestivalPage {
  readonly ranks!: RankList;
  readonly news!: Marquee;

  private list = 0;
  private readonly teller = new CatchNews();

  override onLoad(): void {
    this.asks('YearMonsterRankReq', (ranks) => this.list === 0 && this.ranks.fill(...beastRanks(ranks)), { Today: true });
    this.asks(
      'YearMonsterRankListReq',
      (ranks) => this.list > 0 && this.ranks.fill(...beastRanks(ranks)),
      () => ({ RankType: this.list || 1 }),
    );
    this.asks('YearMonsterRecordResp', ({ RecordData }) => this.teller.tell(this.news, RecordData));
  }

  /** 0 for the day's gold, else the list's type. */
  onToggleChecked(_event: unknown, list: string): void {
    this.list = Number(list);
    this.refresh();
  }

  onBtnYest(): void {
    Mgr.showWin2('Win2DeSpringYester');
  }

  onRules(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel('spring_rank_rules'), '', 'festival');
  }
}
