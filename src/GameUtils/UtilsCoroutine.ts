import { loop } from '#engine/Loop';
import { guarded } from '#engine/report';
import { program } from '#engine/time/Timers';

interface CoroutineEntry {
  key: string;
  func: (params: unknown) => void;
  params: unknown;
  /** Calls still to make. */
  repeatCount: number;
  /** Seconds between calls. */
  delay: number;
  /** Seconds since the last call. */
  time: number;
}

/** Delayed calls known by a key. They count the game's frames, so they stand still while it is paused. */
export class UtilsCoroutine {
  /** In the order of adding. */
  private static readonly entries = new Map<string, CoroutineEntry>();
  /** Refused while a call with the same key waits. */
  static waitByKey<P = undefined>(key: string, delay: number, func: (params: P) => void, params?: P, repeat = 1): void {
    if (this.entries.has(key)) {
      console.warn(`Coroutine key already exists: ${key}`);
      return;
    }
    this.entries.set(key, { key, func: func as (params: unknown) => void, params, repeatCount: repeat, delay, time: 0 });
    loop.timers.schedule(program, this.tick, 0, Number.POSITIVE_INFINITY, 0);
  }

  static stopByKey(key: string): void {
    this.entries.delete(key);
  }

  private static readonly tick = (dt: number): void => {
    for (const entry of [...this.entries.values()]) {
      // A call before may have stopped this one.
      if (this.entries.get(entry.key) !== entry) continue;
      entry.time += dt;
      if (entry.time <= entry.delay) continue;
      entry.time = 0;
      // Gone before its last call, which may wait for the same key again.
      if (--entry.repeatCount <= 0) this.entries.delete(entry.key);
      guarded(`delayed call ${entry.key}`, () => entry.func(entry.params));
    }
  };
}
