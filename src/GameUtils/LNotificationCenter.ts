import { guarded } from '#engine/report';
import type { EventName } from './NotifyKey';

interface ObserverEntry {
  name: EventName;
  target: object | null;
  func: (...args: never[]) => void;
  removed: boolean;
}

/**
 * The client's one channel for notifications and server replies. Observers are called at once, in the order in which
 * they registered; they may register, remove and post while they are called.
 */
export class LNotificationCenter {
  private static readonly byName = new Map<EventName, ObserverEntry[]>();
  /** Posts that are being walked; lists are tidied when none is. */
  private static walks = 0;
  private static readonly untidy = new Set<EventName>();

  static addObserver(target: object | null, name: EventName, func: (...args: never[]) => void): void {
    // A name that is never posted would otherwise keep everyone who ever waited for it.
    for (const other of this.byName.get(name) ?? []) if (isGone(other.target)) this.remove(other);
    this.tidy();
    const entry = { name, target, func, removed: false };
    const entries = this.byName.get(name);
    if (entries) entries.push(entry);
    else this.byName.set(name, [entry]);
  }

  static removeObserver(target: object | null, name: EventName): void {
    for (const entry of this.byName.get(name) ?? []) if (entry.target === target) this.remove(entry);
    this.tidy();
  }

  static postNotification(name: EventName, ...args: unknown[]): void {
    const entries = this.byName.get(name);
    if (!entries) return;
    this.walks++;
    const before = entries.length;
    // The list only grows during the walk, so those added by an observer are reached too.
    for (let i = 0; i < entries.length; i++) {
      const entry = entries[i] as ObserverEntry;
      if (entry.removed) continue;
      // Whoever has had this post and registers again waits for the next one, or the walk would never end.
      if (i >= before && entries.findIndex(({ target }) => target === entry.target) < i) continue;
      if (isGone(entry.target)) this.remove(entry);
      else guarded(`observer of ${name}`, () => (entry.func as (...all: unknown[]) => void).apply(entry.target, args));
    }
    this.walks--;
    this.tidy();
  }

  /** Observers that are still there. */
  static get count(): number {
    return [...this.byName.values()].flat().filter(({ removed, target }) => !removed && !isGone(target)).length;
  }

  private static remove(entry: ObserverEntry): void {
    entry.removed = true;
    this.untidy.add(entry.name);
  }

  private static tidy(): void {
    if (this.walks > 0) return;
    for (const name of this.untidy) {
      const left = this.byName.get(name)?.filter((entry) => !entry.removed) ?? [];
      if (left.length > 0) this.byName.set(name, left);
      else this.byName.delete(name);
    }
    this.untidy.clear();
  }
}

/** Things of a scene end with it; plain objects are always there. */
function isGone(target: object | null): boolean {
  return target === null || ('isValid' in target && target.isValid === false);
}
