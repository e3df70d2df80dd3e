/*
 * Moves a manual clock through several moments and asks at each whether this is the day's first
 * login. Each call compares with the moment that an earlier one saved, so their order matters.
 */
import { expect, test } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { isFirstLoginToday } from './isFirstLoginToday';

test("each day has exactly one first login, even if the device's clock was years ahead before", () => {
  const first = (...moments: [number, number, number, number][]) =>
    moments.map(([year, month, day, hour]) => {
      ManualClock.install(new Date(year, month, day, hour).getTime());
      return isFirstLoginToday();
    });
  // Months count from 0, so 4 is May. Going back from 2030 counts as a new day, 23:00 is still the
  // day of 9:00, and midnight starts the next.
  expect(first([2030, 0, 5, 9], [2026, 4, 1, 9], [2026, 4, 1, 23], [2026, 4, 2, 0])).toEqual([true, true, false, true]);
});
