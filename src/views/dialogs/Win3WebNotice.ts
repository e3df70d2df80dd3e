import { WinBase } from '#common/windows/WinBase';
import type { WebView } from '#engine/controls/WebView';

/** Shows a page of the web. */
export class Win3WebNotice extends WinBase {
  readonly webView!: WebView;

  /** Without a title the window says "Notice". */
  setNoticeInfo(url: string, title = ''): void {
    this.webView.url = url;
    if (title) this.setTitle(title);
  }
}
