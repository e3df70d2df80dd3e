import type { Chair } from '../../../data/room/state';
import { GlobalTimer } from '../../../GameUtils/GlobalTimer';

/** What an item does to a seat for a while. */
const states = ['freeze', 'lock', 'frenzy', 'double', 'split', 'mine', 'lamp'] as const;
export type TimedState = (typeof states)[number];

interface Run {
  /** On the server's clock, in milliseconds. */
  began: number;
  /** 0 when it doesn't run. */
  seconds: number;
}

const chairs = [0, 1, 2, 3];

/** What runs at each seat, by the server's clock: a page that slept finds it over. */
export class TimedStates {
  private readonly runs = new Map<TimedState, readonly Run[]>(states.map((state) => [state, chairs.map(() => ({ began: 0, seconds: 0 }))]));

  constructor(private readonly ended: (chair: number, state: TimedState) => void) {}

  /** What runs already begins anew. */
  start(chair: Chair, state: TimedState, seconds: number): void {
    const run = this.find(chair, state);
    if (run) Object.assign(run, { began: GlobalTimer.getServerTimer(), seconds });
  }

  /** Ends it without a word to anyone. */
  stop(chair: Chair, state: TimedState): void {
    const run = this.find(chair, state);
    if (run) run.seconds = 0;
  }

  has(chair: Chair, state: TimedState): boolean {
    return this.lasts(chair, state) > 0;
  }

  /** Whether any seat has it. */
  some(state: TimedState): boolean {
    return chairs.some((chair) => this.has(chair, state));
  }

  /** Seconds that it runs in all; 0 when it doesn't. */
  lasts(chair: Chair, state: TimedState): number {
    return this.find(chair, state)?.seconds ?? 0;
  }

  /** Seconds since its begin. */
  passed(chair: Chair, state: TimedState): number {
    const run = this.find(chair, state);
    return run?.seconds ? Math.min(run.seconds, GlobalTimer.getFishDur(run.began) / 1000) : 0;
  }

  /** Once a frame: ends what is over. */
  step(): void {
    for (const state of states) {
      for (const chair of chairs) {
        const run = this.find(chair, state);
        if (!run?.seconds || GlobalTimer.getFishDur(run.began) < run.seconds * 1000) continue;
        run.seconds = 0;
        this.ended(chair, state);
      }
    }
  }

  /** A player has left, or a new scene begins. */
  clear(chair?: number): void {
    for (const state of states) for (const one of chairs) if (chair === undefined || chair === one) this.stop(one, state);
  }

  private find(chair: Chair, state: TimedState): Run | undefined {
    return this.runs.get(state)?.[chair ?? -1];
  }
}
