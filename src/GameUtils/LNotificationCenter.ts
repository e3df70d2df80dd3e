import { guarded } from '#engine/report';
import type { EventName } from './NotifyKey';

interface ObserverEntry {
  name: EventName;
  target: object | null;
  func: (...args: never[]) => void;
  removed: boolean;
}

/**
 * Delivers notifications and the server's answers to everything in the client that observes them. Observers are called at once, in the
 * order in which they were added. While they are called, they may add and remove observers and post notifications.
 */
export class LNotificationCenter {
  private static readonly byName = new Map<EventName, ObserverEntry[]>();
  /** The number of notifications that are being delivered. Removed observers are only deleted from the lists when it is 0. */
  private static walks = 0;
  private static readonly untidy = new Set<EventName>();

  static addObserver(target: object | null, name: EventName, func: (...args: never[]) => void): void {
    // Observers whose target no longer exists are removed here. If their notification is never posted, they would otherwise stay in memory
    // for ever.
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
    // Observers that are added during the delivery are called, too, but only after all others. If an observer was called already and adds
    // itself again, it waits for the next notification. Otherwise the delivery might never end.
    const called = new Set<object | null>();
    for (let from = 0; from < entries.length; ) {
      const round = entries.slice(from).filter(({ target }) => !called.has(target));
      from = entries.length;
      for (const entry of round) {
        if (entry.removed) continue;
        if (isGone(entry.target)) {
          this.remove(entry);
          continue;
        }
        called.add(entry.target);
        guarded(`observer of ${name}`, () => (entry.func as (...all: unknown[]) => void).apply(entry.target, args));
      }
    }
    this.walks--;
    this.tidy();
  }

  /** The number of observers whose targets still exist. */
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

/** Whether an observer's target no longer exists. Nodes and components can be destroyed; plain objects always exist. */
function isGone(target: object | null): boolean {
  return target === null || ('isValid' in target && target.isValid === false);
}
