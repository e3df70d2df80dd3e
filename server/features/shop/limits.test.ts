/*
 * Buys as often as `isWithin` allows on four days of a clock that otherwise stands still, and
 * compares the numbers sold.
 */
import { expect, it } from 'vitest';
import { ROUND } from '#rules/activities';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { addDays, monday } from '../../days';
import { countSale, isWithin, type Limit } from './limits';

/** The Monday on which the winter festival begins. It lasts for a week. */
const start = addDays(monday(0), 700 * ROUND) + 3600_000;

// With `eggs`, day 2 is still in the first run, whose two purchases are used up, day 8 is after
// it, and the last day is in the next run.
it.each<[Limit['each'], times: number, sold: number[]]>([
  ['ever', 2, [2, 0, 0, 0]],
  ['day', 2, [2, 2, 2, 2]],
  ['week', 3, [3, 0, 3, 3]],
  // A new month begins within that week.
  ['month', 1, [1, 0, 1, 0]],
  ['eggs', 2, [2, 0, 0, 2]],
])('a limit that counts by %s allows as many purchases as it says, and no more', (each, times, sold) => {
  const clock = new Clock(() => start);
  const player = { account: { features: {} } as Account, clock };
  let today = 0;
  const counts = [0, 2, 8, ROUND + 1].map((day) => {
    clock.forward(addDays(start, day) - addDays(start, today));
    today = day;
    let count = 0;
    // The cap of 9 ends the loop if a limit never closes, so the test fails instead of hanging.
    while (isWithin(player, 7, { times, each }) && count < 9) {
      countSale(player, 7, { times, each });
      count++;
    }
    return count;
  });
  expect(counts).toEqual(sold);
});
