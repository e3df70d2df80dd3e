import type { Pages } from '#common/forms/Pages';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { WinBase } from '#common/windows/WinBase';
import { i18nMgr } from '#i18n/i18nMgr';

/** The rules for each page. */
const rulesOf = ['DragonGirlTreasure_1', 'DragonGirlTreasure_2', 'DragonGirlTreasure_3'] as const;

/** The window about the dragon girl's sea: what its treasures are for, who has the most points, and what her wheel can bring. */
export class Win1DragonGirlTreasureNew extends WinBase {
  readonly pages!: Pages;

  onHelpBtnClicked(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(rulesOf[this.pages.current] ?? ''), '', 'treasure');
  }
}
