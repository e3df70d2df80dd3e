import { showWin2RankHuanlezhaRule } from '../../common/mgr/features';
import { WinBase } from '../../common/windows/WinBase';
import { i18nMgr } from '../../i18n/i18nMgr';

/** The leader board. */
export class Win1Rank extends WinBase {
  private rules = '';

  onPage({ rules }: { readonly rules: string }): void {
    this.rules = rules;
  }

  onQuestion(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(this.rules), '', 'everyday');
  }
}
