/*
 * Follows charged fish at an open table whose time is passed by hand: one test waits until such a
 * fish comes by itself and settles its catch, the other marks a fish and freezes the sea.
 */
import { expect, test } from 'vitest';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';

test('a charged fish comes now and then, and everything that dies with it is paid out of its worth', () => {
  const { table, pass, sit } = openTable({ room: 102 });
  const { seat, account, hear } = sit({ Score: 0 });
  const charged = () => table.sea.inView(table.clock.now()).find(({ record }) => record.Type === 12);
  // The first one comes after 130 seconds at the earliest, so this waits in steps of 5 and gives
  // up at 600.
  for (let waited = 0; !charged() && waited < 600; waited += 5) pass(5);
  const fish = charged();
  expect(fish?.swimmer.kind.worth).toEqual([40, 200]);
  if (fish) table.catches.settle('GameCrash', seat, fish, 150, 10, []);
  const [{ DeadInfo: dead } = { DeadInfo: [] }] = hear('GameCrash');
  const won = dead.reduce((sum, { Score = 0 }) => sum + Score, 0);
  // The win is 150 × 10 = 1500 in all: the others' shares come out of it, not on top.
  expect([won, account.profile.Score, dead[0]?.ID, new Set(dead.map(({ ID }) => ID)).size]).toEqual([1500, 1500, fish?.id, dead.length]);
  expect(dead.length).toBeGreaterThan(3);
  expect(dead.filter(({ ID }) => table.sea.find(ID))).toEqual([]);
});

test('in the temple, frost holds a charged fish, as players see it, but not the others of its kind', () => {
  const { table, pass, sit } = openTable({ room: 114 });
  sit();
  const [plain, charged] = table.sea.send(kinds.get(655) as Kind, table.clock.now(), 2);
  // Frost goes by `more.Type` before the usual role of the kind, so this alone tells the two
  // apart.
  if (charged) charged.more = { Type: 12 };
  const ends = [plain, charged].map((fish) => fish?.swimmer.ends ?? 0);
  table.sea.freeze(10, table.clock.now());
  pass(12);
  expect([plain, charged].map((fish, i) => Math.round((fish?.swimmer.ends ?? 0) - (ends[i] ?? 0)))).toEqual([0, 10]);
});
