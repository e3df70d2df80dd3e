import type { Seat } from '../seats/Seat';

/** Milliseconds of hits that are told together. */
const TOGETHER = 400;

/** What somebody has done to a boss: gold that was shot at it, and how often it was hit. */
export interface Attack {
  readonly gold: number;
  readonly hits: number;
}

/** What hits have taken from a world boss. Clients show it, a few hits at a time. */
export class Harm {
  /** All of it, by seat. */
  readonly done = new Map<Seat, Attack>();
  /** By seat, harm that wasn't told yet, and when some was. */
  private readonly untold = new Map<Seat, { harm: number; since: number }>();

  /** Answers how much is to be told now; 0 when that can wait. */
  add(seat: Seat, price: number, now: number, atOnce: boolean): number {
    const { gold = 0, hits = 0 } = this.done.get(seat) ?? {};
    this.done.set(seat, { gold: gold + price, hits: hits + 1 });
    const told = this.untold.get(seat) ?? { harm: 0, since: 0 };
    const harm = told.harm + price;
    const waits = !atOnce && now < told.since + TOGETHER;
    this.untold.set(seat, waits ? { harm, since: told.since } : { harm: 0, since: now });
    return waits ? 0 : harm;
  }
}
