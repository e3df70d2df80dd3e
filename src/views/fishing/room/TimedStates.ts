import type { Chair } from '#data/room/state';
import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** A state that an item gives to a seat for some time. */
export type TimedState = 'freeze' | 'lock' | 'frenzy' | 'double' | 'split' | 'mine';

interface Run {
  readonly chair: number;
  readonly state: TimedState;
  /** The time at which the state began: milliseconds on the server's clock. */
  readonly began: number;
  readonly seconds: number;
}

/** The timed states of all seats. They end by the server's clock, even while the device sleeps. */
export class TimedStates {
  /** There are only a few at a time, so a list is fast enough. */
  private runs: Run[] = [];

  constructor(private readonly ended: (chair: number, state: TimedState) => void) {}

  /** Starts a state. If it is already active, its time starts again. */
  start(chair: number, state: TimedState, seconds: number): void {
    this.runs = this.runs.filter((run) => run.chair !== chair || run.state !== state);
    this.runs.push({ chair, state, seconds, began: GlobalTimer.getServerTimer() });
  }

  has(chair: Chair, state: TimedState): boolean {
    return this.find(chair, state) !== null;
  }

  /** Whether any seat is in that state. */
  some(state: TimedState): boolean {
    for (const run of this.runs) if (run.state === state) return true;
    return false;
  }

  /** For how many of the `last` milliseconds any seat was in that state. */
  ranFor(state: TimedState, last: number): number {
    if (!this.some(state)) return 0;
    const now = GlobalTimer.getServerTimer();
    let [from, sum] = [now - last, 0];
    for (const run of this.runs) {
      if (run.state !== state) continue;
      const begin = Math.max(from, run.began);
      const end = Math.min(now, run.began + run.seconds * 1000);
      if (end <= begin) continue;
      sum += end - begin;
      from = end;
    }
    return sum;
  }

  /** The whole duration of a state in seconds, or 0 if it isn't active. */
  lasts(chair: Chair, state: TimedState): number {
    return this.find(chair, state)?.seconds ?? 0;
  }

  /** The seconds since a state began. */
  passed(chair: Chair, state: TimedState): number {
    const run = this.find(chair, state);
    return run ? Math.min(run.seconds, age(run)) : 0;
  }

  /** The seconds until a state ends, or 0 if it isn't active. */
  left(chair: Chair, state: TimedState): number {
    return this.lasts(chair, state) - this.passed(chair, state);
  }

  /** Ends the states whose time is over. Must be called in every frame. */
  step(): void {
    if (!this.runs.some(isOver)) return;
    const over = this.runs.filter(isOver);
    this.runs = this.runs.filter((run) => !over.includes(run));
    for (const { chair, state } of over) this.ended(chair, state);
  }

  /**
   * Removes all states without calling `ended`. With a chair, only the states of that chair are removed, except the `kept` one and a
   * freeze, which continues for the other players.
   */
  clear(chair?: number, kept: TimedState = 'freeze'): void {
    const stays = ({ state }: Run) => state === 'freeze' || state === kept;
    this.runs = this.runs.filter((run) => chair !== undefined && (run.chair !== chair || stays(run)));
  }

  private find(chair: Chair, state: TimedState): Run | null {
    for (const run of this.runs) if (run.chair === chair && run.state === state) return run;
    return null;
  }
}

function age({ began }: Run): number {
  return GlobalTimer.getFishDur(began) / 1000;
}

function isOver(run: Run): boolean {
  return age(run) >= run.seconds;
}
