import type { Pages } from '#common/forms/Pages';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { WinBase } from '#common/windows/WinBase';
import { i18nMgr } from '#i18n/i18nMgr';

/** Exchanges suits for prizes, and ranks players by their bounty points. */
export class Win1CrabChargeAndRank extends WinBase {
  readonly pages!: Pages;

  private first = 1;

  /** `tab` is 1 for the exchange and 2 for the ranking. */
  init(_room: unknown, tab: 1 | 2 = 1): void {
    this.first = tab;
  }

  override start(): void {
    if (this.first > 1) this.pages.choose(this.first - 1);
  }

  onBtnHelp(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(this.pages.current === 1 ? 'CrabChargeAndRank_2' : 'CrabChargeAndRank_1'), '', 'treasure');
  }
}
