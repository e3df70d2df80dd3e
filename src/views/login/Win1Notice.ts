/*
 * Shows the notices kept in `ConfigerInfo` or, if there are none yet, requests them and keeps them
 * there for the next opening. `tell` turns a list into rich text, and `read` handles the answer
 * before passing it on to `tell`. A failed request ends with the same text as an empty list.
 */
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { ConfigerInfo, type Notice } from '#cfg/ConfigerInfo';
import { WinBase } from '#common/windows/WinBase';
import { guarded } from '#engine/report';
import type { RichText } from '#engine/text/RichText';
import { decode } from '#GameUtils/json';
import { i18nMgr } from '#i18n/i18nMgr';
import { HttpManager } from '#network/http/HttpManager';
import { SDKManager } from '#platform/SDKManager';

/** Shows news that players should read before they log in. */
export class Win1Notice extends WinBase {
  readonly words!: RichText;

  override onLoad(): void {
    const { CfgGongGao } = ConfigerInfo;
    // An empty list counts as loaded and isn't requested again. After a failed request the field
    // stays unset, so the next opening tries again.
    if (CfgGongGao) this.tell(CfgGongGao);
    else void HttpManager.getMessage(Cfg_Ver.NoticeUrl(), (text) => this.read(text));
  }

  onCloseBtnClicked(): void {
    SDKManager.dateReport({ type: 'start', sdkName: 'qyx' });
    this.close();
  }

  tell(notices: readonly Notice[]): void {
    const all = notices.map(({ title, content }) => {
      // Title and content are looked up as keys of labels, not shown directly.
      const [heading, text] = [title, content].map((key) => i18nMgr._getLabel(key));
      return `<size=30><color=#ffe9a8>${heading}</c></size>\n${text}`;
    });
    // An empty list joins to an empty string, which is replaced by the hint that there is no news.
    this.words.string = all.join('\n\n') || i18nMgr._getLabel('notice_none');
  }

  private read(text: string): void {
    guarded('notices', () => {
      const list = text === HttpManager.failed ? null : decode<Notice[]>(text);
      // Drops null entries and those without a title or content, so `tell` can rely on both.
      if (Array.isArray(list)) ConfigerInfo.CfgGongGao = list.filter((notice) => notice?.title && notice.content);
    });
    // The answer may arrive after the window has closed, or when `tell` has already filled it. In
    // both cases the words are left alone.
    if (this.isValid && !this.words.string) this.tell(ConfigerInfo.CfgGongGao ?? []);
  }
}
