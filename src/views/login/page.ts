import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';
import { channelCode, getQuery } from '#platform/page';

/** Takes the channel and the platform from the page's address, else from the page. If neither names any, the release's own stay. */
export function takeChannel(): void {
  const { globals } = host;
  const chanel = channelCode(getQuery('chanel'));
  if (chanel) globals.APP_CHANEL = chanel;
  else if (globals.APP_PLAT === undefined) return;
  AppConfig.release.APP_CHANEL = channelCode(globals.APP_CHANEL);
  AppConfig.release.APP_PLAT = channelCode(globals.APP_PLAT);
}
