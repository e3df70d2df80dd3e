import { storage } from '#engine/host/storage';
import { report } from '#engine/report';
import { Utils } from './Utils';

/** The device's key-value storage, for texts. Passwords never go here. */
export const LS = {
  /** The stored text, or the fallback (null if none is given) when nothing is stored. */
  get<F extends string | null = null>(key: string, fallback: F = null as F): string | F {
    const stored = storage.get(key);
    if (!stored) return fallback;
    try {
      return Utils.uncompileStr(stored);
    } catch {
      report(new Error(`the stored value of "${key}" can't be read`), 'storage');
      return fallback;
    }
  },

  /** False, with the old value kept, when the device has no room. */
  set(key: string, value: string | number | boolean): boolean {
    return storage.set(key, Utils.compileStr(String(value)));
  },

  remove(key: string): void {
    storage.remove(key);
  },
};
