import type { Fish, FishRecord } from '../fish/Fish';
import type { Seat } from '../seats/Seat';

/** The visit of a world boss to a table, from the announcement to the prizes. */
export interface Visit {
  /** The boss and its guards. */
  readonly fish: readonly Fish[];
  /** Guards that have been beaten and still lie there. */
  readonly fallen?: readonly FishRecord[];
  /** To be called several times a second. Returns false when the visit is over. */
  advance(now: number): boolean;
  /** To be called when one of its fish was hit. The hit wins `worth` times the bullet's price, usually nothing. */
  hit(seat: Seat, fish: Fish, worth: number, price: number): void;
  /** Tells a player who sits down that the boss is coming. */
  show(seat: Seat, now: number): void;
  /** For how many more seconds the boss stays, for players who sit down in the meantime. */
  secondsLeft(now: number): number;
}

/** Steps that happen one after the other, each so many seconds after the beginning. */
export class Plan {
  constructor(
    private readonly begin: number,
    private readonly steps: [after: number, step: (now: number) => void][],
  ) {}

  /** Takes all steps that are due. Returns false when none is left. */
  advance(now: number): boolean {
    while (this.steps[0] && now >= this.begin + this.steps[0][0] * 1000) this.steps.shift()?.[1](now);
    return this.steps.length > 0;
  }
}
