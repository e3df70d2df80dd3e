/** Texts that are kept after the page is closed. */
export interface Storage {
  get(key: string): string | null;
  /** Returns false if the text couldn't be saved. It is then only kept until the page is closed. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
}

/** Keeps texts only until the page is closed. */
export class MemoryStorage implements Storage {
  private readonly values = new Map<string, string>();

  /** `lasts` is what `set` returns. It is true for tests, which never close a page. */
  constructor(private readonly lasts = true) {}

  get(key: string): string | null {
    return this.values.get(key) ?? null;
  }
  set(key: string, value: string): boolean {
    this.values.set(key, value);
    return this.lasts;
  }
  remove(key: string): void {
    this.values.delete(key);
  }
}

/** The page's `localStorage`. It can be forbidden or full: texts that it doesn't take are kept until the page is closed. */
class PageStorage implements Storage {
  private readonly unsaved = new MemoryStorage(false);

  get(key: string): string | null {
    return this.unsaved.get(key) ?? allowed(() => localStorage.getItem(key), null);
  }
  set(key: string, value: string): boolean {
    const isSaved = allowed(() => {
      localStorage.setItem(key, value);
      return true;
    }, false);
    if (isSaved) this.unsaved.remove(key);
    else this.unsaved.set(key, value);
    return isSaved;
  }
  remove(key: string): void {
    this.unsaved.remove(key);
    allowed(() => localStorage.removeItem(key), undefined);
  }
}

/**
 * Cookies, for short texts without spaces and semicolons. They last for a year. Some browsers allow them where they forbid `localStorage`.
 */
class PageCookies implements Storage {
  get(key: string): string | null {
    const all = allowed(() => document.cookie.split('; '), []);
    return all.find((one) => one.startsWith(`${key}=`))?.slice(key.length + 1) ?? null;
  }
  set(key: string, value: string): boolean {
    // The server may have sent this cookie again. Safari then keeps it for longer than one that the page has written, which only lasts a week.
    if (this.get(key) !== value) this.write(`${key}=${value}`, 365 * 86_400);
    return this.get(key) === value;
  }
  remove(key: string): void {
    this.write(`${key}=`, 0);
  }

  private write(cookie: string, seconds: number): void {
    const secure = location.protocol === 'https:' ? '; Secure' : '';
    allowed(() => {
      // biome-ignore lint/suspicious/noDocumentCookie: the newer way answers later, and not on pages without encryption
      document.cookie = `${cookie}; Max-Age=${seconds}; SameSite=Lax${secure}`;
    }, undefined);
  }
}

function allowed<Value>(access: () => Value, otherwise: Value): Value {
  try {
    return access();
  } catch {
    return otherwise;
  }
}

const isPage = typeof document === 'object';

export let storage: Storage = isPage ? new PageStorage() : new MemoryStorage();
/** For texts that must be found again even if the storage was cleared. */
export let cookies: Storage = isPage ? new PageCookies() : new MemoryStorage(false);

/** For tests. Without a second argument, cookies are refused. */
export function useStorage(next: Storage = new MemoryStorage(), nextCookies: Storage = new MemoryStorage(false)): void {
  storage = next;
  cookies = nextCookies;
}
