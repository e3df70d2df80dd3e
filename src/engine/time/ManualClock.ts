import { loop } from '../Loop';
import { guarded } from '../report';
import { type Clock, type TimerHandle, useClock } from './Clock';

interface Wait {
  at: number;
  every: number | null;
  call: () => void;
}

/** A clock that a test moves on: it drives both the wall-clock timers and the frame loop. */
export class ManualClock implements Clock {
  private time: number;
  private next = 1;
  private readonly waits = new Map<TimerHandle, Wait>();

  constructor(start = Date.UTC(2026, 0, 1)) {
    this.time = start;
  }

  /** Makes a clock and uses it instead of the system's. */
  static install(start?: number): ManualClock {
    const made = new ManualClock(start);
    useClock(made);
    return made;
  }

  now(): number {
    return this.time;
  }

  after(milliseconds: number, call: () => void): TimerHandle {
    this.waits.set(this.next, { at: this.time + milliseconds, every: null, call });
    return this.next++;
  }

  every(milliseconds: number, call: () => void): TimerHandle {
    this.waits.set(this.next, { at: this.time + milliseconds, every: Math.max(1, milliseconds), call });
    return this.next++;
  }

  cancel(timer: TimerHandle): void {
    this.waits.delete(timer);
  }

  catchUp(): number {
    return 0;
  }

  /** Lets real time pass without frames, as when the game is in the background. */
  pass(seconds: number): void {
    const end = this.time + seconds * 1000;
    for (;;) {
      let due: [TimerHandle, Wait] | undefined;
      for (const entry of this.waits) if (entry[1].at <= end && (!due || entry[1].at < due[1].at)) due = entry;
      if (!due) break;
      const [handle, wait] = due;
      this.time = Math.max(this.time, wait.at);
      if (wait.every === null) this.waits.delete(handle);
      else wait.at += wait.every;
      guarded('clock', wait.call);
    }
    this.time = end;
  }

  /** Plays the game for some seconds, at `rate` frames a second. */
  play(seconds: number, rate = 60): void {
    const steps = Math.round(seconds * rate);
    for (let i = 0; i < steps; i++) {
      this.pass(1 / rate);
      loop.step(1 / rate);
    }
  }
}
