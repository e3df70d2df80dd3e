import { host } from '#engine/host/Host';

/** A value of the page's query; null when it isn't there. */
export function getQuery(name: string): string | null {
  return find(host.address?.search.slice(1), (key) => key === name);
}

/** What a page says of its channel or platform; 0 for anything but a code, which no message could tell the server. */
export function channelCode(value: unknown): number {
  return /^\d{1,9}$/.test(String(value)) ? Number(value) : 0;
}

/** A value of the address's part after "#"; the case of its name doesn't matter. */
export function getQueryHashString(name: string): string | null {
  // Mini games have no address that a player could be sent to.
  return host.globals.wx ? null : find(host.address?.hash.slice(1), same(name));
}

export function setHashString(name: string, value: string): void {
  const pairs = host.address?.hash.slice(1).split('&').filter(Boolean) ?? [];
  const pair = `${name}=${encodeURIComponent(value)}`;
  const at = pairs.findIndex((one) => same(name)(keyOf(one)));
  host.setHash((at < 0 ? [...pairs, pair] : pairs.with(at, pair)).join('&'));
}

const keyOf = (pair: string) => pair.split('=', 1)[0] ?? '';
const same = (name: string) => (key: string) => key.toLowerCase() === name.toLowerCase();

function find(pairs: string | undefined, matches: (key: string) => boolean): string | null {
  const pair = pairs?.split('&').find((one) => one.includes('=') && matches(keyOf(one)));
  return pair === undefined ? null : decode(pair.slice(pair.indexOf('=') + 1));
}

/** Old pages write %uXXXX, or letters as single bytes. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text.replace(/%u([\da-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16))));
  } catch {
    return unescape(text);
  }
}
