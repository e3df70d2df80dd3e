import { guarded } from './report';

type Listener = (...args: never[]) => void;

/**
 * Listeners by the name of their event. If one throws, the others are still called; one that is removed during an event is not called any
 * more.
 */
export class Emitter<Name extends string = string> {
  private listeners: Map<Name, { call: Listener; target: unknown }[]> | null = null;

  on(name: Name, call: Listener, target?: unknown): void {
    this.listeners ??= new Map();
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), { call, target }]);
  }

  off(name: Name, call?: Listener, target?: unknown): void {
    const list = this.listeners?.get(name);
    if (!list) return;
    const left = list.filter((one) => (call && one.call !== call) || (target !== undefined && one.target !== target));
    if (left.length > 0) this.listeners?.set(name, left);
    else this.listeners?.delete(name);
  }

  has(name: Name): boolean {
    return this.listeners?.has(name) ?? false;
  }

  emit(name: Name, ...args: unknown[]): void {
    const list = this.listeners?.get(name);
    if (!list) return;
    for (const one of list) {
      if (!this.listeners?.get(name)?.includes(one)) continue;
      guarded(name, () => (one.call as (...all: unknown[]) => void).apply(one.target, args));
    }
  }

  clear(): void {
    this.listeners = null;
  }
}
