/*
 * Checks which multiple a seat ends up with, after asking for too much and when beginning in the
 * temple.
 */
import { expect, test } from 'vitest';
import { wealth } from '../../keptForRooms/wealth';
import { openTable } from '../../testing/openTable';

test.each([
  ['an awake god of the second tier adds one step', 104, { ActiveStatus: 1, Level: 51 }, 25_000],
  ['one of the sixth tier adds several', 104, { ActiveStatus: 1, Level: 260 }, 75_000],
  ['a sleeping one adds nothing', 104, { ActiveStatus: 0, Level: 260 }, 15_000],
  ['other rooms don’t know him', 103, { ActiveStatus: 1, Level: 260 }, 9500],
])('%s to the highest multiple', (_, room, god, highest) => {
  const { table, sit } = openTable({ room });
  const { seat, account } = sit({ Cannon: 15_000, Score: 5_000_000 });
  Object.assign(wealth(account), god);
  // Asks for more than any step, so the seat gets the highest multiple open to it.
  table.changeMultiple(seat, 1e9);
  expect(seat.multiple).toBe(highest);
});

test('in the temple, where clients ask for no multiple, players begin with one that suits their purse', () => {
  const { sit } = openTable({ room: 114 });
  // The purse should last 500 shots: 700,000 gives 1400, which is below the room's smallest
  // multiple, 5000. 5,000,000 gives exactly 10,000, and 1e9 gives 2,000,000, which the unlocked
  // 300,000 limits.
  const begun = [700_000, 5_000_000, 1e9].map((Score) => sit({ Cannon: 300_000, Score }).seat.multiple);
  expect(begun).toEqual([5000, 10_000, 300_000]);
});
