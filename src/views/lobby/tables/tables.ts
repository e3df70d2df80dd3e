/** Players at a full table. */
export const seats = 4;
/** The last tables of the highest rooms belong to whoever opens them. */
const privateTables = 10;
/** A busy room shows that many full tables before its own, by the last digit of its players' number. */
const fullTables = [11, 13, 10, 12, 13, 14, 11, 12, 10, 15];

/** A table to choose. */
export interface TableEntry {
  /** Its number on the server, from 0; -1 for one that can't be chosen. */
  ID: number;
  /** Who sits there. */
  Count: number;
  isPrivate: boolean;
}

/** The tables in the order in which they are shown. */
export function listTables(players: readonly number[], hasPrivate: boolean): TableEntry[] {
  const total = players.reduce((sum, count) => sum + count, 0);
  const full = Array.from({ length: fullTables[total % 10] ?? 0 }, () => ({ ID: -1, Count: seats, isPrivate: false }));
  const firstPrivate = players.length - (hasPrivate ? privateTables : 0);
  return [...full, ...players.map((Count, ID) => ({ ID, Count, isPrivate: ID >= firstPrivate }))];
}
