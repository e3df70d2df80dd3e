/*
 * Drives the background handler through the host's hide and show events, on a manual clock where
 * time passes only when a test says so. The fake link and the fake audio output write into one
 * shared log, which shows both what was called and in which order. The handler's state is static
 * and outlives a test, so each test has to leave the game shown again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { host } from '#engine/host/Host';
import { loop } from '#engine/Loop';
import { clock as system, useClock } from '#engine/time/Clock';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from './AudioManager';
import { GlobalManager } from './GlobalManager';
import { GlobalTimer } from './GlobalTimer';
import { Link } from './ports/Link';
import { connect } from './ports/port';

let clock: ManualClock;
let log: string[] = [];
const say = (what: string) => () => {
  log.push(what);
};
let isConnected = true;
const link = {
  getConnectState: () => isConnected,
  startHeartBeat: say('beat'),
  clearHeartBeat: say('no beat'),
  syncTime: say('what time is it?'),
  sendHeld: say('send'),
};

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  // Only the first of these calls registers the listeners, so the events aren't handled once more
  // with each test.
  GlobalManager.init();
  clock = ManualClock.install();
  connect(Link, link);
  isConnected = true;
  AudioManager.use({
    playMusic: (path) => log.push(`play ${path}`),
    stopMusic: say('silence'),
    playEffect: () => 0,
    stopAllEffects() {},
    pauseAll: say('hold'),
    preload: async () => {},
    resumeAll: say('go on'),
  });
  // Gives the handler some music to stop and to start again. The log is emptied afterwards, so
  // that this start doesn't appear in it.
  AudioManager.music('sea');
  log = [];
});

test('in the background the game pauses; afterwards it goes on and sends the messages that were held back', () => {
  // Nothing was hidden yet, so this event is ignored. So is the second of the two that follow,
  // which is why each entry appears only once in the log.
  host.events.emit('show');
  host.events.emit('hide');
  host.events.emit('hide');
  expect([log.splice(0), loop.paused, GlobalManager.isEnterBackGround]).toEqual([['silence', 'hold', 'no beat'], true, true]);
  clock.pass(600);
  host.events.emit('show');
  host.events.emit('show');
  expect([log.splice(0), loop.paused, GlobalManager.isEnterBackGround]).toEqual([['go on', 'play res/sfx/sea'], false, false]);
  // 90 ms are less than the 100 ms that the handler waits for the network, so nothing may have
  // been sent yet.
  clock.pass(0.09);
  expect(log).toEqual([]);
  clock.pass(10);
  expect(log).toEqual(['beat', 'what time is it?', 'send']);
});

test.each([
  [
    'the connection is lost',
    () => {
      isConnected = false;
    },
  ],
  ['the game is hidden again', () => host.events.emit('hide')],
])('after the player’s return, nothing is sent if %s', (_, happen) => {
  host.events.emit('hide');
  host.events.emit('show');
  // Happens within those 100 ms. The waiting call then either finds no connection and returns, or
  // was cancelled by the second hide.
  happen();
  clock.pass(10);
  expect(log.filter((what) => what === 'beat' || what === 'send')).toEqual([]);
  // Brings the game back for the next test if this one has hidden it; otherwise it does nothing.
  host.events.emit('show');
});

test.each([3600, -3600])('if the device’s clock is set by %i seconds while the game is hidden, the game’s time goes on', (seconds) => {
  useClock();
  const [server, device] = [GlobalTimer.getServerTimer(), system.now()];
  host.events.emit('hide');
  const set = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000);
  host.events.emit('show');
  set.mockRestore();
  // The jump of an hour is taken off the offset when the game is shown, so the server's time moves
  // by less than a minute.
  expect(Math.abs(GlobalTimer.getServerTimer() - server)).toBeLessThan(60_000);
  expect(system.now()).toBeGreaterThanOrEqual(device);
});
