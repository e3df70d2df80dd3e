import { AppConfig } from '#cfg/AppConfig';
import { Component } from '#engine/Component';
import { host } from '#engine/host/Host';
import { channelCode, getQuery } from '#platform/page';
import { singletons } from './singletons';

let begun = false;

/** Part of the login scene. When the scene is opened for the first time, starts everything that all later scenes need. */
export class init extends Component {
  override onLoad(): void {
    if (!begun) for (const begin of singletons) begin();
    begun = true;
    const chanel = channelCode(getQuery('chanel'));
    if (!chanel) return;
    host.globals.APP_CHANEL = chanel;
    AppConfig.release.APP_CHANEL = chanel;
  }
}
