import { channelSettings } from '#cfg/channelSettings';
import { Component } from '#engine/Component';
import { host } from '#engine/host/Host';

/** Closes the game by asking the app around the page to do so. */
export class CloseWebBtnCon extends Component {
  onCloseWeb(): void {
    const { appLinks } = channelSettings();
    if (appLinks) host.openApp(`${appLinks}close_webview`);
  }
}
