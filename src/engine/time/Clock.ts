import { guarded } from '../report';

export type TimerHandle = number;

/** Real time. Unlike the timers of components, it goes on in the background and while the game is paused. */
export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  after(milliseconds: number, call: () => void): TimerHandle;
  every(milliseconds: number, call: () => void): TimerHandle;
  cancel(timer: TimerHandle): void;
  /** Adds the time by which the clock is late because the device has slept. Returns these milliseconds. */
  catchUp(): number;
}

const beginNow = () => Date.now() - performance.now();
/** Real time is counted from this moment. If the player changes the device's clock during the game, the game's time doesn't jump. */
let begin = beginNow();

const systemClock: Clock = {
  now: () => Math.floor(begin + performance.now()),
  after: (milliseconds, call) => setTimeout(() => guarded('clock', call), milliseconds) as unknown as TimerHandle,
  every: (milliseconds, call) => setInterval(() => guarded('clock', call), milliseconds) as unknown as TimerHandle,
  cancel: (timer) => clearTimeout(timer),
  catchUp() {
    // `performance.now()` may have stood still while the device slept. If the device's clock was set back, time must not come twice.
    const late = Math.max(0, Math.floor(beginNow() - begin));
    begin += late;
    return late;
  },
};

export let clock: Clock = systemClock;

/** Tests replace the clock with their own. Without an argument, the system's clock is used again. */
export function useClock(next: Clock = systemClock): void {
  clock = next;
}
