/** Texts that outlive the run. */
export interface Storage {
  get(key: string): string | null;
  /** False when there is no room. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
}

/** Forgets everything at the end of the run: for tests, and where the page may not store. */
export class MemoryStorage implements Storage {
  private readonly values = new Map<string, string>();

  get(key: string): string | null {
    return this.values.get(key) ?? null;
  }
  set(key: string, value: string): boolean {
    this.values.set(key, value);
    return true;
  }
  remove(key: string): void {
    this.values.delete(key);
  }
}

class PageStorage implements Storage {
  get(key: string): string | null {
    return localStorage.getItem(key);
  }
  set(key: string, value: string): boolean {
    try {
      localStorage.setItem(key, value);
      return true;
    } catch {
      return false;
    }
  }
  remove(key: string): void {
    localStorage.removeItem(key);
  }
}

function available(): Storage {
  try {
    return typeof localStorage === 'object' && localStorage ? new PageStorage() : new MemoryStorage();
  } catch {
    return new MemoryStorage();
  }
}

export let storage: Storage = available();

export function useStorage(next: Storage = available()): void {
  storage = next;
}
