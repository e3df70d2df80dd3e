/*
 * Checks how numbers are padded and split, and how much of a day is left by two clocks, with the
 * time set by hand.
 */
import { expect, test } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { getSerVerLastTime, getTodayLastTime, getTodayTimeStamp } from './dates';
import { GlobalTimer } from './GlobalTimer';
import { AddZeroFrontNum, DightNum, randomYaoNumber } from './numbers';

test.each([
  [3, 7, 1, '007'],
  [2, 123, 3, '123'],
  [2, 0, 1, '00'],
  [2, -5, -1, -1],
  [2, 1.5, -1, -1],
])('a text of %i digits for %d', (width, value, digits, text) => {
  expect([DightNum(value), AddZeroFrontNum(width, value)]).toEqual([digits, text]);
});

// 1234 / 4 is cut to 308, then to 300, so the last part gets 1234 - 900 = 334.
test.each([
  [1234, 4, [300, 300, 300, 334]],
  [1234, 1, [1234]],
  [25, 3, [0, 0, 25]],
])('splits %i into %i parts', (Times, n, parts) => {
  expect(randomYaoNumber({ Times }, n)).toEqual(parts);
});

test('days begin and end at midnight, by the device’s or the server’s clock', () => {
  const evening = new Date(2026, 4, 1, 22, 30, 0, 500).getTime();
  ManualClock.install(evening);
  // The server runs an hour ahead: at 22:30:00.5 the device has 5399.5 seconds left, cut to 5399,
  // and the server 1,799,500 ms.
  GlobalTimer.onUpdateServerTimer({ ServerTime: evening + 3_600_000 });
  expect([getTodayTimeStamp(), getTodayLastTime(), getSerVerLastTime()]).toEqual([new Date(2026, 4, 1).getTime(), 5399, 1_799_500]);
});
