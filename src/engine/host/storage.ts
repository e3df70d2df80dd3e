/** Texts that outlive the run. */
export interface Storage {
  get(key: string): string | null;
  /** False when there is no room: then it lasts no longer than the run. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
}

/** Forgets everything at the end of the run. */
export class MemoryStorage implements Storage {
  private readonly values = new Map<string, string>();

  /** `lasts` for tests, where the run has no end. */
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

/** The page's own store. A browser may forbid it, and it may be full: what it doesn't take is there until the page closes. */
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

/** Short texts without blanks and semicolons, for a year after each time they are set. Some browsers allow these where they forbid the store. */
class PageCookies implements Storage {
  get(key: string): string | null {
    const all = allowed(() => document.cookie.split('; '), []);
    return all.find((one) => one.startsWith(`${key}=`))?.slice(key.length + 1) ?? null;
  }
  set(key: string, value: string): boolean {
    this.write(`${key}=${value}`, 365 * 86_400);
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
/** For what must be found again though the store is lost. */
export let cookies: Storage = isPage ? new PageCookies() : new MemoryStorage(false);

/** For tests. Cookies are refused if none are given. */
export function useStorage(next: Storage = new MemoryStorage(), nextCookies: Storage = new MemoryStorage(false)): void {
  storage = next;
  cookies = nextCookies;
}
