/*
 * Feeds answers to the client's copy of the server's time and checks the offset, the time zone and
 * the announcement of a new day. The state is static: offset, last answer and awaited midnight
 * carry over from one test to the next. The first test must therefore stay first, since it expects
 * that no answer has arrived yet.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { matchStarts } from '#rules/contests';
import { contestStarts, fmtStampToHHMM } from './dates';
import { GlobalTimer } from './GlobalTimer';
import { LNotificationCenter as Bus } from './LNotificationCenter';
import { NotifyKey } from './NotifyKey';

const minute = 60_000;

test('a new day is announced once, by the server’s clock, until the server answers again', () => {
  const device = new Date(2026, 0, 10, 23, 58).getTime();
  const clock = ManualClock.install(device);
  const changes: number[] = [];
  Bus.addObserver({}, NotifyKey.InterDayRefesh, () => changes.push(GlobalTimer.getServerTimer()));
  expect([GlobalTimer.getServerTimer(), GlobalTimer.serverTimer]).toEqual([device, 0]);

  // Without a request time, the difference must fit exactly, so the second answer replaces the
  // first one's -5 minutes by +1. The empty answer changes nothing.
  GlobalTimer.onUpdateServerTimer({ ServerTime: device - 5 * minute });
  GlobalTimer.onUpdateServerTimer({ ServerTime: device + minute });
  GlobalTimer.onUpdateServerTimer({});
  expect([GlobalTimer.getServerTimeM(), GlobalTimer.getClientTimer(), GlobalTimer.getFishDur(device)]).toEqual([
    (device + minute) / 1000,
    device,
    minute,
  ]);
  // The server's clock goes from 23:59:00 to 00:00:02, one second before the announcement is due.
  clock.pass(62);
  expect(changes).toEqual([]);
  // Three midnights go by, but only the first is announced, because nothing except another answer
  // starts the timer again.
  clock.pass(3 * 86400);
  const midnight = new Date(2026, 0, 11).getTime();
  expect(changes).toEqual([midnight + 3000]);

  GlobalTimer.onUpdateServerTimer({ ServerTime: GlobalTimer.getServerTimer() });
  clock.pass(2 * 86400);
  expect(changes).toHaveLength(2);
});

test('if a device has slept over midnight, the new day is announced after the server’s next answer', () => {
  const clock = ManualClock.install(new Date(2026, 0, 20, 23, 50).getTime());
  let days = 0;
  // The device's own timers stood still meanwhile.
  const hear = (slept = 0) => GlobalTimer.onUpdateServerTimer({ ServerTime: clock.now() + slept * minute });
  hear();
  clock.pass(1);
  Bus.addObserver({}, NotifyKey.InterDayRefesh, () => days++);
  // The server is at 00:50 now, while the awaited midnight is still the one that has passed, so
  // the wait shrinks to 0. The second answer cancels the first one's timer, which keeps it at one
  // announcement.
  hear(60);
  hear(60);
  clock.pass(1);
  expect(days).toBe(1);
  // The announcement has cleared the awaited midnight, so this answer waits for the next one,
  // about 23 hours away.
  hear(60);
  clock.pass(3600);
  expect(days).toBe(1);
});

test.each([
  ['Asia/Kathmandu', '2027-01-10'],
  // An hour later, clocks go forward there.
  ['America/New_York', '2027-03-14'],
])('on a device in %s, days, hours and contests are those of the server’s time zone', (zone, day) => {
  vi.stubEnv('TZ', zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  const at = (time: string) => Date.parse(`${day}T${time}Z`);
  const now = at('06:00');
  ManualClock.install(now);
  // The server is 8 hours ahead of UTC, so 06:00 UTC is 14:00 there. New York is 5 hours behind
  // UTC at this moment, which gives a shift of 13 hours. The shifted date lies after the change to
  // summer time, where only 12 hours are right, so the shift is worked out a second time from that
  // date.
  GlobalTimer.onUpdateServerTimer({ ServerTime: now, Zone: 8 * 60 });
  expect([fmtStampToHHMM(now / 1000), GlobalTimer.getMidnight()]).toEqual(['14:0', at('16:00')]);
  expect(contestStarts(matchStarts)).toContain(at('06:30') / 1000);
});

test('an answer that reaches a busy device late doesn’t change the time', () => {
  const clock = ManualClock.install(1_800_000_000_000);
  const ahead = 7000;
  // Plays one request: the server reads its clock at once, but the answer is handled `seconds`
  // later. Returns the error of the client's estimate in milliseconds.
  const hear = (seconds: number) => {
    const ClientTime = clock.now();
    const ServerTime = ClientTime + ahead;
    clock.pass(seconds);
    GlobalTimer.onUpdateServerTimer({ ClientTime, ServerTime });
    return GlobalTimer.getServerTimer() - clock.now() - ahead;
  };
  // Makes the next answer count as the first, so an offset from an earlier test can't be kept.
  GlobalTimer.serverTimer = 0;
  // The first answer allows 6600 to 7000 ms and sets 6600, an error of -400. The second allows
  // 6980 to 7000 and sets 6980. The third allows 5000 to 7000, so 6980 stays. The fourth starts at
  // 6990, which leaves -10.
  expect([hear(0.4), hear(0.02), hear(2), hear(0.01)]).toEqual([-400, -20, -20, -10]);
});

test('when the server’s clock is set back, the client follows, even if the answers contain a 0 instead of the request’s time', () => {
  const now = 1_800_000_000_000;
  ManualClock.install(now);
  // If the 0 were taken as a real time, the range would reach up to the whole time since 1970, and
  // the old offset would wrongly be kept.
  for (const ServerTime of [now, now - 10 * minute]) GlobalTimer.onUpdateServerTimer({ ClientTime: 0, ServerTime });
  expect(GlobalTimer.getServerTimer()).toBe(now - 10 * minute);
});
