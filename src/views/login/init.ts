import { AppConfig } from '#cfg/AppConfig';
import { Component } from '#engine/Component';
import { host } from '#engine/host/Host';
import { channelCode, getQuery } from '#platform/page';
import { singletons } from './singletons';

let begun = false;

/** Sits on the login scene's root and begins, the first time, what every later scene takes for granted. */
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
