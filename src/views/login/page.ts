import { host } from '#engine/host/Host';
import { AppConfig } from '../../cfg/AppConfig';
import { addresses } from '../../cfg/addresses';
import { getQuery } from '../../common/utils/page';
import { isWXJSAPIEnv } from '../../common/utils/platform';
import { LS } from '../../GameUtils/LS';

const stateKey = 'chat_login_state';

/** Takes the channel and the platform from the page's address, else from the page. If neither names any, the release's own stay. */
export function takeChannel(): void {
  const { globals } = host;
  const chanel = Number(getQuery('chanel'));
  if (chanel) globals.APP_CHANEL = chanel;
  else if (globals.APP_PLAT === undefined) return;
  AppConfig.release.APP_CHANEL = Number(globals.APP_CHANEL) || 0;
  AppConfig.release.APP_PLAT = Number(globals.APP_PLAT) || 0;
}

/**
 * The web edition learns from the chat app around it who plays: the app sends the page back with a `code` for the channel.
 * One that comes without the state that was sent along is somebody else's.
 */
export function askChatApp(): void {
  const { address } = host;
  if (!addresses.chatLogin || !address || !isWXJSAPIEnv()) return;
  if (getQuery('code') && getQuery('state') === LS.get(stateKey)) return;
  const state = crypto.getRandomValues(new Uint32Array(4)).join('');
  if (!LS.set(stateKey, state)) return;
  for (const key of ['code', 'state']) address.searchParams.delete(key);
  const query = { appid: addresses.chatAppId, redirect_uri: address.href, response_type: 'code', scope: 'snsapi_base', state };
  host.open(`${addresses.chatLogin}/connect/oauth2/authorize?${new URLSearchParams(query)}`, true);
}
