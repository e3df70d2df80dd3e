import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Toggle } from '#engine/controls/Toggle';

/** Asks players who want to log in to accept the terms first. */
export class Win1LittleAgreeMent extends WinBase {
  /** The check box for the terms in the login scene. */
  private agreeTog: Toggle | null = null;

  onShowWin(toggle: Toggle): void {
    this.agreeTog = toggle;
  }

  onAgreeBtnClicked(): void {
    if (this.agreeTog) this.agreeTog.isChecked = true;
    this.close();
  }

  onXieYiBtnClicked(): void {
    Mgr.showWin1AgreeMent(1);
  }

  onYinSiBtnClicked(): void {
    Mgr.showWin1AgreeMent(2);
  }
}
