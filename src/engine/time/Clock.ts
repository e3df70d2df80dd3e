import { guarded } from '../report';

export type TimerHandle = number;

/** Wall-clock time: it runs on in the background and while the game is paused. */
export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  after(milliseconds: number, call: () => void): TimerHandle;
  every(milliseconds: number, call: () => void): TimerHandle;
  cancel(timer: TimerHandle): void;
}

const beginNow = () => Date.now() - performance.now();
/** The device may set its time while the game runs: nobody here must see it jump. */
let begin = beginNow();

/** For a page that is in sight again: a device that sleeps may have stopped counting. */
export function awake(): void {
  begin = beginNow();
}

const systemClock: Clock = {
  now: () => Math.floor(begin + performance.now()),
  after: (milliseconds, call) => setTimeout(() => guarded('clock', call), milliseconds) as unknown as TimerHandle,
  every: (milliseconds, call) => setInterval(() => guarded('clock', call), milliseconds) as unknown as TimerHandle,
  cancel: (timer) => clearTimeout(timer),
};

export let clock: Clock = systemClock;

/** A test turns its own clock. Without one the system's is back. */
export function useClock(next: Clock = systemClock): void {
  clock = next;
}
