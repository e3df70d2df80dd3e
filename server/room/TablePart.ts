import type { Seat } from './seats/Seat';

/** Something that goes on at a table, such as a boss, a bet or a wheel. */
export interface TablePart {
  /** Called several times a second. */
  advance?(now: number): void;
  /** Called when somebody sits down or reconnects, to send what the client must know. */
  show?(seat: Seat): void;
  /** Called when somebody leaves. Everything that they have begun must end, and pay what it owes. */
  end?(seat: Seat): void;
}
