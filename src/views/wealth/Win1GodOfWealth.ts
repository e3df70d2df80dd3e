import type { Pages } from '#common/forms/Pages';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { WinBase } from '#common/windows/WinBase';
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { sendTwin } from '#network/message/twins';

/** The index of the page with the tiers, and the rules of each page. */
const advance = 1;
const rules = ['caishelp', 'caisGradehelp', 'caistbhelp'];

/** The god of wealth's window. He wakes when it first opens. If he can rise to the next tier, it begins with the page of tiers. */
export class Win1GodOfWealth extends WinBase {
  readonly pages!: Pages;
  readonly txt_score!: Label;

  override onLoad(): void {
    if (CaiShenData.getStatus() === 0) sendTwin('WealthActiveResp');
    if (CaiShenData.chkCanUpGrade()) this.pages.fill(this.pages.tabs, advance);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showGold);
    // The gold of a new level doesn't cause the notification above.
    this.hears('WealthLevelUpResp', () => this.showGold());
    this.showGold();
  }

  onBtnHelp(): void {
    showWin2RankHuanlezhaRule(i18nMgr._getLabel(rules[this.pages.current] ?? ''), '', 'festival');
  }

  private showGold(): void {
    this.txt_score.string = fullNumber(PlayerRecord.Score());
  }
}
