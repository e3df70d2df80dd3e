/*
 * Sets the server's and the device's clock to chosen moments and checks which round of the contest
 * is running, when that changes, and when the next one begins. The list of rounds is kept between
 * calls and tests, so each test creates its own before it reads the state.
 */
import { expect, test, vi } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { ContestState, getHFTimeStamps, getNextTime, getNowStateAndTime, initHFTimeStamps } from './phoneBill';

vi.spyOn(console, 'debug').mockImplementation(() => {});

/** A moment in May 2026 on the server's clock, which is an hour ahead of the device's. */
function at(day: number, time: string): number {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return new Date(2026, 4, day, hours, minutes, seconds).getTime() / 1000;
}
function goTo(day: number, time: string): void {
  const moment = at(day, time) * 1000;
  // The device's clock is set an hour behind, so a state worked out from it instead of the
  // server's time would not match the table.
  ManualClock.install(moment - 3_600_000);
  GlobalTimer.onUpdateServerTimer({ ServerTime: moment });
}

const { running, waiting, outdated } = ContestState;

// Each row has the time, the state, when that state ends, and the next start. A round's last
// second still belongs to it: the one of 00:30:00 runs at 00:35:00 and is over at 00:35:01.
test.each([
  // On the 10th, with that day's list
  ['00:10:00', waiting, 10, '00:30:00', 10, '00:30:00'],
  ['00:30:00', running, 10, '00:35:00', 10, '01:30:00'],
  ['00:35:00', running, 10, '00:35:00', 10, '01:30:00'],
  ['00:35:01', waiting, 10, '01:30:00', 10, '01:30:00'],
  ['01:36:00', waiting, 10, '09:30:00', 10, '09:30:00'],
  ['09:29:59', waiting, 10, '09:30:00', 10, '09:30:00'],
  ['17:33:20', running, 10, '17:35:00', 10, '18:30:00'],
  ['23:36:00', waiting, 11, '00:30:00', 11, '00:30:00'],
])('the state of the contest at %s', (time, state, endDay, end, nextDay, next) => {
  goTo(10, time);
  expect(initHFTimeStamps()).toHaveLength(20);
  expect(getNowStateAndTime()).toEqual([state, at(endDay, end)]);
  expect(getNextTime()).toBe(at(nextDay, next));
});

test("yesterday's list is valid until the next morning, and must then be created again", () => {
  goTo(10, '12:00');
  const list = initHFTimeStamps();
  goTo(11, '01:31');
  // At 01:31 on the 11th, the old list still has 09:30 ahead, so it is returned as it is and not
  // created again.
  expect([getHFTimeStamps(), getNowStateAndTime()]).toEqual([list, [waiting, at(11, '09:30')]]);
  goTo(11, '09:31');
  // 09:30 is the old list's last time. No start follows it, so the state is outdated, and both
  // functions fall back to that last time.
  expect([getNowStateAndTime(), getNextTime()]).toEqual([[outdated, at(11, '09:30')], at(11, '09:30')]);
  initHFTimeStamps();
  expect(getNowStateAndTime()).toEqual([running, at(11, '09:35')]);
});
