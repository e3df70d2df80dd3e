import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { WinBase } from '#common/windows/WinBase';
import { RecodeData } from '#data/RecodeData';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';

/** The platform without rankings of bombs. */
const withoutBombs = 10005;
/** The tracking point of the button that leads to these rankings. */
const toBombs = 75;

/** The window of the leader boards. */
export class Win1Rank extends WinBase {
  readonly bombs!: Node;

  private rules = '';

  override start(): void {
    this.bombs.active = AppConfig.release.APP_PLAT !== withoutBombs;
  }

  onPage({ rules }: { readonly rules: string }): void {
    this.rules = rules;
  }

  onQuestion(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(this.rules), '', 'everyday');
  }

  onHuanleZha(): void {
    RecodeData.sendRecodeById(toBombs);
    Mgr.showWin('Win1/Win1RankHuanlezha');
  }
}
