import type { WorldBoss } from '../balance/tables';
import type { Fish, FishRecord } from '../fish/Fish';
import type { Seat } from '../seats/Seat';

/** A world boss at a table, from its announcement to its prizes. */
export interface Visit {
  readonly boss: WorldBoss;
  /** Itself, and those who guard it. */
  readonly fish: readonly Fish[];
  /** Guards that lie there beaten. */
  readonly fallen?: readonly FishRecord[];
  /** To be called several times a second. False when it is over. */
  advance(now: number): boolean;
  /** Somebody has hit one of its fish. `worth` times the bullet's price is won with it, mostly nothing. */
  hit(seat: Seat, fish: Fish, worth: number, price: number): void;
  /** To someone who comes while it is announced. */
  show(seat: Seat, now: number): void;
  /** Whole seconds that it still stays, for those who come in the middle of it. */
  secondsLeft(now: number): number;
}

/** What happens one after the other, each after so many seconds from the begin. */
export class Plan {
  constructor(
    private readonly begin: number,
    private readonly steps: [after: number, step: (now: number) => void][],
  ) {}

  /** False when nothing is left. */
  advance(now: number): boolean {
    while (this.steps[0] && now >= this.begin + this.steps[0][0] * 1000) this.steps.shift()?.[1](now);
    return this.steps.length > 0;
  }
}
