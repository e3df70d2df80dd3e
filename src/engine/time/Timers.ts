import { guarded } from '../report';

/** The owner of a timer, usually a component. The timer runs only while its owner is awake, and ends with it. */
export interface TimerOwner {
  readonly awake: boolean;
  readonly life: { readonly dead: boolean };
}

/** The owner of timers that belong to the whole program. It never sleeps. */
export const program: TimerOwner = { awake: true, life: { dead: false } };

interface Timer {
  owner: TimerOwner;
  callback: (dt: number) => void;
  interval: number;
  /** The number of calls after the next one. */
  repeat: number;
  /** Seconds until the next call. */
  wait: number;
  /** Seconds since the last call. */
  since: number;
  /** Whether the next call is the first one and has a delay of its own. */
  delayed: boolean;
  dead: boolean;
}

/** The timers of components, driven by the frame loop. */
export class Timers {
  private timers: Timer[] = [];
  private readonly byOwner = new Map<TimerOwner, Map<(dt: number) => void, Timer>>();

  get count(): number {
    return this.timers.length;
  }

  schedule(owner: TimerOwner, callback: (dt: number) => void, interval: number, repeat: number, delay: number): void {
    if (owner.life.dead) return;
    let own = this.byOwner.get(owner);
    if (!own) {
      own = new Map();
      this.byOwner.set(owner, own);
    }
    const running = own.get(callback);
    if (running) {
      // The time since the last call counts towards the new interval.
      if (!running.delayed) running.wait += interval - running.interval;
      running.interval = interval;
      return;
    }
    const timer = { owner, callback, interval, repeat, wait: delay, since: 0, delayed: delay !== interval, dead: false };
    own.set(callback, timer);
    this.timers.push(timer);
  }

  cancel(owner: TimerOwner, callback: (dt: number) => void): void {
    const own = this.byOwner.get(owner);
    const timer = own?.get(callback);
    if (!own || !timer) return;
    timer.dead = true;
    own.delete(callback);
    if (own.size === 0) this.byOwner.delete(owner);
  }

  cancelAll(owner: TimerOwner): void {
    const own = this.byOwner.get(owner);
    if (!own) return;
    for (const timer of own.values()) timer.dead = true;
    this.byOwner.delete(owner);
  }

  step(dt: number): void {
    const timers = this.timers;
    // Timers that are started by a callback in this step begin with the next one.
    const count = timers.length;
    for (let i = 0; i < count; i++) {
      const timer = timers[i] as Timer;
      if (timer.dead || !timer.owner.awake) continue;
      timer.since += dt;
      timer.wait -= dt;
      if (timer.wait > 1e-6) continue;
      const since = timer.since;
      timer.since = 0;
      timer.delayed = false;
      if (timer.repeat-- <= 0) this.cancel(timer.owner, timer.callback);
      // After a long frame the callback is called once, not several times, and then keeps its rhythm.
      else timer.wait = Math.max(timer.wait + timer.interval, 0);
      guarded('timer', () => timer.callback(since));
    }
    if (timers.some((timer) => timer.dead)) this.timers = timers.filter((timer) => !timer.dead);
  }
}
