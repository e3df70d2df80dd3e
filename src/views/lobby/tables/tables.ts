/** Number of players at a full table. */
export const seats = 4;
/** Number of private tables in the highest rooms. They are the last ones of the list. */
const privateTables = 10;
/** To look busy, a room shows so many full tables before its real ones. The last digit of the number of players chooses the entry. */
const fullTables = [11, 13, 10, 12, 13, 14, 11, 12, 10, 15];

/** A table in the list. */
export interface TableEntry {
  /** The table's number on the server, from 0, or -1 for a table that can't be chosen. */
  ID: number;
  /** The number of players at the table. */
  Count: number;
  isPrivate: boolean;
}

/** Lists the tables in the order in which they are shown. */
export function listTables(players: readonly number[], hasPrivate: boolean): TableEntry[] {
  const total = players.reduce((sum, count) => sum + count, 0);
  const full = Array.from({ length: fullTables[total % 10] ?? 0 }, () => ({ ID: -1, Count: seats, isPrivate: false }));
  const firstPrivate = players.length - (hasPrivate ? privateTables : 0);
  return [...full, ...players.map((Count, ID) => ({ ID, Count, isPrivate: ID >= firstPrivate }))];
}
