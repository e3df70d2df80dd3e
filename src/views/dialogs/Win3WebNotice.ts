import { WinBase } from '#common/windows/WinBase';
import type { WebView } from '#engine/controls/WebView';

/** Shows a web page. */
export class Win3WebNotice extends WinBase {
  readonly webView!: WebView;

  /** Without a title the window's title is "Notice". */
  setNoticeInfo(url: string, title = ''): void {
    this.webView.url = url;
    if (title) this.setTitle(title);
  }
}
