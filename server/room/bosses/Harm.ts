import type { Seat } from '../seats/Seat';

/** All hits within so many milliseconds are told together. */
const TOGETHER = 400;

/** What a seat has done to a boss: how much gold it has shot at him, and how often it has hit. */
export interface Attack {
  readonly gold: number;
  readonly hits: number;
}

/** The harm that hits have done to a world boss. Clients show the sum of a few hits at a time. */
export class Harm {
  /** All harm so far, by seat. */
  readonly done = new Map<Seat, Attack>();
  /** The harm that clients haven't been told yet, by seat, and when they were last told. */
  private readonly untold = new Map<Seat, { harm: number; since: number }>();

  /** Adds a hit. Returns how much harm clients should be told now, or 0 if that can wait. */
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
