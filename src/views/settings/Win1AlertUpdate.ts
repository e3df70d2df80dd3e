/*
 * Fetches the version notes as plain text and writes them into the window, whose title starts with
 * the release version. A 404 closes the window, while an empty or failed answer is logged and
 * leaves the label as it was.
 */
import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { consoleLog } from '#GameUtils/consoleLog';
import { i18nLabel } from '#i18n/i18nLabel';
import { HttpManager } from '#network/http/HttpManager';

/** Shows what is new in this version. */
export class Win1AlertUpdate extends WinBase {
  readonly desLabel!: Label;

  override onLoad(): void {
    const title = this.titleLabel?.getComponent(i18nLabel);
    if (title) title.firstString = AppConfig.release.APP_RELEASE_VER;
    HttpManager.getMessage(Cfg_Ver.URL_VERSION(), (text, status) => {
      // The answer may arrive after the window has been closed, when its label must not be
      // touched.
      if (!this.isValid) return;
      if (status === 404) this.close();
      else if (text === '' || text === HttpManager.failed) consoleLog('version notes:', status);
      else this.desLabel.string = text;
    });
  }
}
