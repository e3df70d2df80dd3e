import { host } from '#engine/host/Host';

/** Returns a parameter from the page's address, or null if it isn't there. */
export function getQuery(name: string): string | null {
  return find(host.address?.search.slice(1), (key) => key === name);
}

/** Converts the code of a channel or platform from a page. Returns 0 if it isn't valid, because the server couldn't receive it. */
export function channelCode(value: unknown): number {
  return /^\d{1,9}$/.test(String(value)) ? Number(value) : 0;
}

/** Returns a value from the part of the address after "#". Upper and lower case in its name make no difference. */
export function getQueryHashString(name: string): string | null {
  // Mini games run in an app and have no address of their own.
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

/** Old pages encode characters as %uXXXX, or as single bytes. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text.replace(/%u([\da-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16))));
  } catch {
    return unescape(text);
  }
}
