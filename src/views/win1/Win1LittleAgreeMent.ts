import type { Toggle } from '#engine/controls/Toggle';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { CommonUtils } from '../../common/CommonUtils';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/WinBase';

/** Asks a player who wants to log in to accept the terms first. */
export class Win1LittleAgreeMent extends WinBase {
  /** The login scene's own tick for them. */
  private agreeTog: Toggle | null = null;

  onShowWin(toggle: Toggle | null): void {
    this.agreeTog = toggle;
  }

  onAgreeBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    if (this.agreeTog) this.agreeTog.isChecked = true;
    Mgr.closeWin1();
  }

  onCloseBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.closeWin1();
  }

  onXieYiBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.showWin1AgreeMent(1);
  }

  onYinSiBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.showWin1AgreeMent(2);
  }
}
