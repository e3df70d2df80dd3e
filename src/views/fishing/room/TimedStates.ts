import type { Chair } from '#data/room/state';
import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** What an item does to a seat for a while. */
export type TimedState = 'freeze' | 'lock' | 'frenzy' | 'double' | 'split' | 'mine';

interface Run {
  readonly chair: number;
  readonly state: TimedState;
  /** On the server's clock, in milliseconds. */
  readonly began: number;
  readonly seconds: number;
}

/** What runs at each seat, by the server's clock: a page that slept finds it over. */
export class TimedStates {
  /** Few at any time, and most often none. */
  private runs: Run[] = [];

  constructor(private readonly ended: (chair: number, state: TimedState) => void) {}

  /** What runs already begins anew. */
  start(chair: number, state: TimedState, seconds: number): void {
    this.runs = this.runs.filter((run) => run.chair !== chair || run.state !== state);
    this.runs.push({ chair, state, seconds, began: GlobalTimer.getServerTimer() });
  }

  has(chair: Chair, state: TimedState): boolean {
    return this.find(chair, state) !== null;
  }

  /** Whether any seat has it. */
  some(state: TimedState): boolean {
    for (const run of this.runs) if (run.state === state) return true;
    return false;
  }

  /** How many of the last so many milliseconds any seat had it. */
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

  /** Seconds that it runs in all; 0 when it doesn't. */
  lasts(chair: Chair, state: TimedState): number {
    return this.find(chair, state)?.seconds ?? 0;
  }

  /** Seconds since its begin. */
  passed(chair: Chair, state: TimedState): number {
    const run = this.find(chair, state);
    return run ? Math.min(run.seconds, age(run)) : 0;
  }

  /** Seconds until its end; 0 when it doesn't run. */
  left(chair: Chair, state: TimedState): number {
    return this.lasts(chair, state) - this.passed(chair, state);
  }

  /** Once a frame: ends what is over. */
  step(): void {
    if (!this.runs.some(isOver)) return;
    const over = this.runs.filter(isOver);
    this.runs = this.runs.filter((run) => !over.includes(run));
    for (const { chair, state } of over) this.ended(chair, state);
  }

  /** Ends without a word to anyone what runs at a seat, but for one that may be `kept`, or at all of them. What a seat has frozen stays so for the others. */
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
