import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';
import { channelCode, getQuery } from '#platform/page';

/**
 * Takes the channel and the platform from the page's address or, if it has none, from the page's global variables. If these have none
 * either, the values of the release remain.
 */
export function takeChannel(): void {
  const { globals } = host;
  const chanel = channelCode(getQuery('chanel'));
  if (chanel) globals.APP_CHANEL = chanel;
  else if (globals.APP_PLAT === undefined) return;
  AppConfig.release.APP_CHANEL = channelCode(globals.APP_CHANEL);
  AppConfig.release.APP_PLAT = channelCode(globals.APP_PLAT);
}
