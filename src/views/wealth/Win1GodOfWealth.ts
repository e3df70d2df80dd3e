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

/** The page of the tiers, and each page's rules. */
const advance = 1;
const rules = ['caishelp', 'caisGradehelp', 'caistbhelp'];

/** The player's god of wealth, who wakes when he is first visited. Where the next tier is open to him, its page comes first. */
export class Win1GodOfWealth extends WinBase {
  readonly pages!: Pages;
  readonly txt_score!: Label;

  override onLoad(): void {
    if (CaiShenData.getStatus() === 0) sendTwin('WealthActiveResp');
    if (CaiShenData.chkCanUpGrade()) this.pages.fill(this.pages.tabs, advance);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showGold);
    // What a new level brings isn't told by that notice.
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
