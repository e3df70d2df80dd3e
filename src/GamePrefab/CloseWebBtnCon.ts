import { channelSettings } from '#cfg/channelSettings';
import { Component } from '#engine/Component';
import { host } from '#engine/host/Host';

/** Has the app around the page close it. */
export class CloseWebBtnCon extends Component {
  onCloseWeb(): void {
    const { appLinks } = channelSettings();
    if (appLinks) host.openApp(`${appLinks}close_webview`);
  }
}
