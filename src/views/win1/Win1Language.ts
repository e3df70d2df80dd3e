/*
 * Lets the player pick a language: the toggle of the current one is ticked on loading, and a tap
 * hands its code to i18nMgr.
 */
import { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { CommonUtils } from '../../common/CommonUtils';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/WinBase';
import { i18nMgr, type LanguageCode } from '../../i18n/i18nMgr';

/** The choice of the language. It takes effect at once. */
export class Win1Language extends WinBase {
  /** Its toggles are named after their languages. */
  nodeChooseLanguage: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    // Found by name, so each toggle's node must be called exactly like its language code. Without
    // a match, nothing is ticked here.
    const current = this.nodeChooseLanguage?.getChildByName(i18nMgr.getLanguage())?.getComponent(Toggle);
    if (current) current.isChecked = true;
  }

  onClickChangeLang(event: TouchEvent, code: LanguageCode): void {
    CommonUtils.doubleClickAvoid(event);
    i18nMgr.setLanguage(code);
  }

  onClickCloseNode(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.closeWin1();
  }
}
