import { clock } from '../time/Clock';
import { FinalError, persist } from './persist';

/**
 * If no data arrives for this many milliseconds, the file is requested again. A slow connection that still sends data is not interrupted.
 */
const patience = 15_000;

/**
 * Whether a web page was sent instead of a file. Before a guest has logged in, the network of a hotel answers everything with its login page,
 * and the browser may even keep that as the file.
 */
export const isForeign = ({ headers }: Response): boolean => headers.get('Content-Type')?.startsWith('text/html') === true;

/** Reads a file from the page's server. */
export function fetchFile(address: string): Promise<Uint8Array<ArrayBuffer>> {
  let cache: RequestCache = 'default';
  return persist(async () => {
    const stop = new AbortController();
    const giveUp = () => stop.abort(new Error(`${address}: the server doesn't answer`));
    let limit = clock.after(patience, giveUp);
    const heard = () => {
      clock.cancel(limit);
      limit = clock.after(patience, giveUp);
    };
    try {
      const response = await fetch(address, { signal: stop.signal, cache });
      if (response.status >= 400 && response.status < 500) throw new FinalError(`${address}: ${response.status}`);
      if (isForeign(response)) cache = 'no-cache';
      if (!response.ok || isForeign(response)) throw new Error(`${address}: ${response.status}`);
      const parts: Uint8Array<ArrayBuffer>[] = [];
      for (const reader = response.body?.getReader(); reader; ) {
        heard();
        const { done, value } = await reader.read();
        if (done) break;
        parts.push(value);
      }
      return joined(parts);
    } finally {
      clock.cancel(limit);
    }
  });
}

export async function fetchJson(address: string): Promise<unknown> {
  return JSON.parse(new TextDecoder().decode(await fetchFile(address)));
}

function joined(parts: readonly Uint8Array<ArrayBuffer>[]): Uint8Array<ArrayBuffer> {
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}
