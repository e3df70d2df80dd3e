import { host } from '#engine/host/Host';

/**
 * The variables that are set when the page is built, as in `VITE_GAME_SERVER=wss://sea.example npm start`. Outside of Vite, there are none.
 */
const env: Partial<ImportMetaEnv> = import.meta.env ?? {};

/**
 * The addresses of the local server. It normally serves the page itself. During development, Vite serves the page, and the local server has
 * its own port.
 */
export function localServer(page: URL | null, ownPort?: string) {
  const url = new URL(page?.hostname ? page.origin : 'http://localhost');
  if (ownPort) url.port = ownPort;
  const secure = url.protocol === 'https:';
  return {
    web: url.origin,
    host: url.hostname,
    game: `${secure ? 'wss' : 'ws'}://${url.hostname}`,
    port: Number(url.port) || (secure ? 443 : 80),
  };
}

const local = localServer(host.address, env.DEV === false ? undefined : (env.VITE_LOCAL_SERVER_PORT ?? '30000'));

/** The addresses of all servers that the client uses, without a slash at the end. If an address isn't set, the local server is used. */
export const addresses = {
  local,
  /** The game server, with the scheme and without the port. */
  game: env.VITE_GAME_SERVER as string | undefined,
  /** Game servers for which the client first asks whether the login is open. The texts must match exactly. */
  production: list(env.VITE_PRODUCTION_SERVERS),
  /** Game servers of the second and third kind. The texts must match exactly. All others, such as the local one, are of the first kind. */
  secondKind: list(env.VITE_SECOND_KIND),
  thirdKind: list(env.VITE_THIRD_KIND),
  /** The hosts of the web edition, which runs in the browser of a chat app. */
  webEditions: list(env.VITE_WEB_EDITIONS),
  /** The page where the chat app's users allow the game to know who they are, and the id that the app has given to the game. */
  chatLogin: env.VITE_CHAT_LOGIN as string | undefined,
  chatAppId: env.VITE_CHAT_APP_ID ?? '',
  /** The web backend, for settings, codes, accounts and logs. */
  web: env.VITE_WEB_BACKEND ?? local.web,
  /** Replaces the web backend and the update server in debug releases. It has different ports for them. */
  development: env.VITE_DEVELOPMENT_BACKEND as string | undefined,
  /** Takes orders for the maker's own payment service. */
  orders: env.VITE_PAY_BACKEND ?? local.web,
  /** Pages where such orders are paid for in a desktop browser. */
  payPages: env.VITE_PAY_PAGES ?? local.web,
  /** Files with the list of notices. */
  notices: env.VITE_NOTICE_STORE ?? local.web,
  /** Files with versions, and texts about what is new. */
  updates: env.VITE_UPDATE_STORE ?? local.web,
  /** The page of an app store where players update the native app. */
  store: env.VITE_STORE_PAGE ?? local.web,
  /** Tells callers their IP address and country. */
  lookup: env.VITE_ADDRESS_LOOKUP ?? local.web,
};

function list(text = ''): string[] {
  return text.split(',').filter(Boolean);
}
