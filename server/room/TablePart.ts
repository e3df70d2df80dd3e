import type { Seat } from './seats/Seat';

/** Something that goes on at a table: a boss, a bet, a wheel. It hears of what concerns it. */
export interface TablePart {
  /** Several times a second. */
  advance?(now: number): void;
  /** Somebody has come, and must know how it stands. */
  show?(seat: Seat): void;
  /** Somebody goes: what they have begun ends, and pays what it owes. */
  end?(seat: Seat): void;
}
