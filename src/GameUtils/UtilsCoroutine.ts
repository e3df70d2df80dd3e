import { loop } from '#engine/Loop';
import { guarded } from '#engine/report';
import { program } from '#engine/time/Timers';

interface CoroutineEntry {
  key: string;
  func: (params: unknown) => void;
  params: unknown;
  /** The number of calls that are still to be made. */
  repeatCount: number;
  /** Seconds between two calls. */
  delay: number;
  /** Seconds since the last call. */
  time: number;
}

/** Delayed calls that can be stopped by a key. They count the game's own time, so they pause when the game does. */
export class UtilsCoroutine {
  /** In the order in which they were added. */
  private static readonly entries = new Map<string, CoroutineEntry>();

  /** Calls `func` after `delay` seconds, `repeat` times. Does nothing if a call with the same key is waiting already. */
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
      // An earlier call in this loop may have stopped this one.
      if (this.entries.get(entry.key) !== entry) continue;
      entry.time += dt;
      if (entry.time <= entry.delay) continue;
      entry.time = 0;
      // The entry is removed before its last call, because that call may add a new one with the same key.
      if (--entry.repeatCount <= 0) this.entries.delete(entry.key);
      guarded(`delayed call ${entry.key}`, () => entry.func(entry.params));
    }
  };
}
