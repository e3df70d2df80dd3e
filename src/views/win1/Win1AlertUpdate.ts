/*
 * Loads the version notes over HTTP into a pop-up, with the release version in its title. The
 * close button and a 404 answer both end in close(), which closes the window before it lets the
 * next pop-up come.
 */
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AppConfig } from '../../cfg/AppConfig';
import { Cfg_Ver } from '../../cfg/Cfg_Ver';
import { CommonUtils } from '../../common/CommonUtils';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/WinBase';
import { above } from '../../GameUtils/above';
import { consoleLog } from '../../GameUtils/consoleLog';
import { i18nLabel } from '../../i18n/i18nLabel';
import { HttpManager } from '../../network/http/HttpManager';

/** Tells what is new in this version. */
export class Win1AlertUpdate extends WinBase {
  titleLabel: Label | null = null;
  desLabel: Label | null = null;

  override onLoad(): void {
    super.onLoad();
    const title = this.titleLabel?.getComponent(i18nLabel);
    if (title) title.firstString = AppConfig.release.APP_RELEASE_VER;
    HttpManager.getMessage(Cfg_Ver.URL_VERSION(), (text, status) => {
      // The answer can arrive after the window is gone, and its labels must not be touched then.
      if (!this.isValid) return;
      // No notes exist for this version, so the window goes by itself. After other failures it
      // stays open and only logs the status.
      if (status === 404) this.close();
      else if (text === '' || text === HttpManager.failed) consoleLog('version notes:', status);
      else if (this.desLabel) this.desLabel.string = text;
    });
  }

  onCloseBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    this.close();
  }

  /** The pop-up that waits behind this one can come. */
  private close(): void {
    Mgr.closeWin1();
    above.popups.onCompeleteTopup();
  }
}
