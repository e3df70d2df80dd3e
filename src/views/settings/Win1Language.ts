/*
 * Marks the toggle named after the current language and asks `i18nMgr` to change it after a tap.
 * The tapped toggle is already checked while the texts load, so a failure has to bring the old
 * mark back.
 */
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { i18nMgr, type LanguageCode } from '#i18n/i18nMgr';

/** Lets the player choose the language. */
export class Win1Language extends WinBase {
  /** The parent of the toggles, which have the names of their languages. */
  readonly nodeChooseLanguage!: Node;

  override onLoad(): void {
    this.markCurrent();
  }

  onClickChangeLang(_event: TouchEvent, code: LanguageCode): void {
    Mgr.waiting();
    i18nMgr.setLanguage(code, (isShown) => {
      Mgr.clearWaiting();
      if (isShown) return;
      Mgr.alertTxt('server_35');
      // The language hasn't changed, so this marks the old one again, unless the player has closed
      // the window meanwhile.
      if (this.isValid) this.markCurrent();
    });
  }

  private markCurrent(): void {
    const current = this.nodeChooseLanguage.getChildByName(i18nMgr.getLanguage())?.getComponent(Toggle);
    if (current) current.isChecked = true;
  }
}
