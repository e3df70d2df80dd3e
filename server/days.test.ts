/*
 * Walks through 400 days in a row and compares the day functions with plain counting from a
 * Monday.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { addDays, daysBetween, midnight, monday, monthsBegin } from './days';

test.each([
  ['clocks go forward at midnight', 'Africa/Cairo'],
  ['clocks go forward an hour before midnight', 'America/Scoresbysund'],
  ['the calendar has skipped a day', 'Pacific/Kiritimati'],
])('each day follows the day before, and belongs to its week and month, where %s', (_place, zone) => {
  vi.stubEnv('TZ', zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  const first = monday(0);
  for (let number = 20_800; number < 21_200; number++) {
    const day = addDays(first, number);
    // The last millisecond of the day, where an hour too many or too few would show as another
    // date.
    const evening = addDays(day, 1) - 1;
    expect([midnight(evening), daysBetween(first, evening)]).toEqual([day, number]);
    // Day 0 is a Monday, so 20,800 % 7 = 3 is a Thursday, three days after its Monday.
    expect([monday(evening), monthsBegin(evening)]).toEqual([
      addDays(first, number - (number % 7)),
      new Date(new Date(day).getFullYear(), new Date(day).getMonth()).getTime(),
    ]);
  }
});
