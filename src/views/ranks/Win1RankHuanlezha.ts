import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';

/** Leads to the rankings of bomb heads: two shortlists, and the best players of the day and of the week. */
export class Win1RankHuanlezha extends WinBase {
  /** Kinds 0 and 1 are the shortlists, 2 and 3 the rankings. */
  onBtnClicked(_event: unknown, kind: string): void {
    const type = Number(kind);
    if (type < 2) Mgr.showWin2('Win2RankHuanlezhaRuwei', (_window, list) => list.setRuWeiType(type));
    else Mgr.showWin2('Win2RankHuanlezhaWeek', (_window, ranks) => ranks.setRankType(type));
  }
}
