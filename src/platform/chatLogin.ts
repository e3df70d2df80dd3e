import { addresses } from '#cfg/addresses';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { host } from '#engine/host/Host';
import { LS } from '#GameUtils/LS';
import { HttpManager } from '#network/http/HttpManager';
import { readAnswer, succeeded } from './answers';
import { isWXJSAPIEnv } from './editions';
import { getQuery } from './page';

const stateKey = 'chat_login_state';
const triesKey = 'chat_login_tries';
/** After this many attempts, the player continues without an id from the chat app. Only payments need it. */
const mostTries = 3;

/**
 * Asks the chat app around the web edition who the player is. The app loads the page again with a `code`, and the payment backend turns the
 * code into the player's id. The page also gets back the `state` that was sent along; if it is missing or wrong, the code may belong to
 * another player and is ignored.
 */
export function askChatApp(known: (id: string) => void): void {
  if (!addresses.chatLogin || !host.address || !isWXJSAPIEnv()) return;
  const code = getQuery('code');
  const tries = code ? Number(LS.get(triesKey)) : 0;
  if (!code || getQuery('state') !== LS.get(stateKey)) {
    askForCode(host.address, tries);
    return;
  }
  void HttpManager.getMessage(Cfg_Ver.URL_ORDER('/home/wxpay10000/getopenid', { code }), (text) => {
    const answer = readAnswer(text);
    if (answer && succeeded(answer)) known(String(answer.msg));
    else if (answer && host.address) askForCode(host.address, tries);
  });
}

function askForCode(page: URL, tries: number): void {
  const state = crypto.getRandomValues(new Uint32Array(4)).join('');
  if (tries >= mostTries || !LS.set(triesKey, tries + 1) || !LS.set(stateKey, state)) return;
  for (const key of ['code', 'state']) page.searchParams.delete(key);
  const query = { appid: addresses.chatAppId, redirect_uri: page.href, response_type: 'code', scope: 'snsapi_base', state };
  host.open(`${addresses.chatLogin}/connect/oauth2/authorize?${new URLSearchParams(query)}`, 'page');
}
