/*
 * Checks the order of the list, the numbers of its tables and where the private ones begin.
 */
import { expect, test } from 'vitest';
import { listTables } from './tables';

test('the list begins with full tables, whose number depends on the number of players, and the last tables of a high room are private', () => {
  // 1 + 2 + 0 = 3 players choose entry 3, which is 12 full tables. They take the indices 0 to 11,
  // and the three real tables follow.
  const tables = listTables([1, 2, 0], false);
  expect([tables.length, tables[11], tables.slice(12).map(({ ID, Count }) => [ID, Count])]).toEqual([
    15,
    { ID: -1, Count: 4, isPrivate: false },
    [
      [0, 1],
      [1, 2],
      [2, 0],
    ],
  ]);
  // Without players, 11 full tables come first. Of the 30 real ones the last 10 are private, so
  // the first private table has the index 11 + 20.
  expect(listTables(Array(30).fill(0), true).findIndex(({ isPrivate }) => isPrivate)).toBe(11 + 20);
});
