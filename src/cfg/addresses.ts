import { host } from '#engine/host/Host';

/** Set when the page is built, as in `VITE_GAME_SERVER=wss://sea.example npm start`. Absent outside Vite. */
const env: Partial<ImportMetaEnv> = import.meta.env ?? {};

/** Where the local server answers: it serves the page itself, but beside the page for development it has a port of its own. */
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

/** Every server that the client talks to, without a slash at the end. What isn't set is the local server. */
export const addresses = {
  local,
  /** Scheme and host of the game server. */
  game: env.VITE_GAME_SERVER as string | undefined,
  /** Game servers that ask whether the login is open, as exact texts. */
  production: list(env.VITE_PRODUCTION_SERVERS),
  /** Game servers that count as the second and third kind, as exact texts; all others, the local one too, are of the first. */
  secondKind: list(env.VITE_SECOND_KIND),
  thirdKind: list(env.VITE_THIRD_KIND),
  /** Hosts of the web edition, which runs inside a chat app's browser. */
  webEditions: list(env.VITE_WEB_EDITIONS),
  /** Where that app asks its users to let the game know them, and the number that it knows the game by. */
  chatLogin: env.VITE_CHAT_LOGIN as string | undefined,
  chatAppId: env.VITE_CHAT_APP_ID ?? '',
  /** Web backend: switches, codes, accounts, logs. */
  web: env.VITE_WEB_BACKEND ?? local.web,
  /** In place of the web backend and the updates while the release's debug flag is on. Each has its own port there. */
  development: env.VITE_DEVELOPMENT_BACKEND as string | undefined,
  /** Takes orders of the maker's own payment service. */
  orders: env.VITE_PAY_BACKEND ?? local.web,
  /** Pages where such orders are paid in a computer's browser. */
  payPages: env.VITE_PAY_PAGES ?? local.web,
  /** Files: the list of notices. */
  notices: env.VITE_NOTICE_STORE ?? local.web,
  /** Files: versions and what is new in them. */
  updates: env.VITE_UPDATE_STORE ?? local.web,
  /** Page of a store where the program itself is renewed. */
  store: env.VITE_STORE_PAGE ?? local.web,
  /** Tells a caller its address and country. */
  lookup: env.VITE_ADDRESS_LOOKUP ?? local.web,
};

function list(text = ''): string[] {
  return text.split(',').filter(Boolean);
}
