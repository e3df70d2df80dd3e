import { storage } from '#engine/host/storage';
import { report } from '#engine/report';

/** Stores texts on the device. Passwords must never be stored here. */
export const LS = {
  /** Returns the stored text, or `fallback` if nothing is stored. */
  get<F extends string | null = null>(key: string, fallback: F = null as F): string | F {
    const stored = storage.get(key);
    if (!stored) return fallback;
    try {
      return uncompileStr(stored);
    } catch {
      report(new Error(`the stored value of "${key}" can't be read`), 'storage');
      return fallback;
    }
  },

  /** Returns false if the device has no space left. The value is then lost when the game is closed. */
  set(key: string, value: string | number | boolean): boolean {
    return storage.set(key, compileStr(String(value)));
  },

  remove(key: string): void {
    storage.remove(key);
  },
};

/** Makes a stored value unreadable at first sight. It isn't encrypted, so it protects nothing. */
export function compileStr(text: string): string {
  if (text === '') return encodeURI('\0');
  const units: number[] = [text.charCodeAt(0) + text.length];
  for (let i = 1; i < text.length; i++) units.push(text.charCodeAt(i) + text.charCodeAt(i - 1));
  return toUri(fromUnits(units));
}

export function uncompileStr(stored: string): string {
  const text = fromUri(stored);
  if (text === '' || text === '\0') return '';
  const units = [(text.charCodeAt(0) - text.length) & 0xffff];
  for (let i = 1; i < text.length; i++) units.push((text.charCodeAt(i) - (units[i - 1] as number)) & 0xffff);
  return fromUnits(units);
}

function fromUnits(units: number[]): string {
  let text = '';
  for (const unit of units) text += String.fromCharCode(unit & 0xffff);
  return text;
}

/**
 * Works like `encodeURI`, which refuses halves of surrogate pairs. The sum of two Chinese characters can be such a half; it is written as
 * %u and its code.
 */
function toUri(text: string): string {
  return text.replace(/(\p{Surrogate})|\P{Surrogate}+/gu, (part, half?: string) =>
    half ? `%u${half.charCodeAt(0).toString(16)}` : encodeURI(part),
  );
}

function fromUri(stored: string): string {
  const parts = stored.split(/%u([\da-f]{4})/);
  return parts.map((part, i) => (i % 2 ? String.fromCharCode(Number.parseInt(part, 16)) : decodeURI(part))).join('');
}
