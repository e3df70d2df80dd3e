/*
 * Plays the alert for a lost connection against scenes and windows under a clock that moves only
 * by hand. `show` stores the notice in a module variable and orders the alert on layer 4. The
 * callbacks for an answer or a closed window compare their own notice with that variable. Because
 * the notice outlives a scene, every test has to end without one, or its alert would open in the
 * next test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { Win3Alert } from '#views/dialogs/Win3Alert';
import { arrival } from '../testing/content';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { connectionLost } from './connectionLost';
import { closeWin4, getWin1, getWin4, showWin1, showWin4Alert } from './windows';

let clock: ManualClock;
const confirmed = vi.fn();

beforeAll(() => loadWindows());
beforeEach(() => {
  clock = ManualClock.install();
  confirmed.mockClear();
  enterScene();
});
afterEach(() => {
  // Closes an alert that a test has left open.
  enterScene('ViewLogin');
  // The retry comes 200 ms after the alert has closed. One second is enough for it to run, find
  // the login scene and drop the notice.
  clock.play(1);
  stage.scene?.destroy();
});

test("an alert that can't be shown counts as confirmed", async () => {
  const reporter = reportErrorsTo(() => {});
  // Only the first request is redirected to a name that doesn't exist. The call inside reaches the
  // real `load`, since the replacement is used up by then.
  vi.spyOn(assets, 'load').mockImplementationOnce((kind, _, done) => assets.load(kind, 'Win4/Missing', done));
  connectionLost.show('lost', confirmed);
  await arrival();
  clock.play(0.1);
  expect([confirmed.mock.calls.length, connectionLost.isShowing]).toEqual([1, false]);
  reportErrorsTo(reporter);
});

test('no other window opens until the player has confirmed the alert', () => {
  connectionLost.show('lost', confirmed);
  showWin1('plain' as string);
  showWin4Alert(() => {});
  clock.play(0.5);
  expect([getWin1(), textsOf(getWin4())]).toEqual([null, ['lost', 'game_1357', 'game_583']]);
  const button = getWin4()?.getComponent(Win3Alert)?.oneBtn;
  if (button) new Finger(clock).tap(button);
  // Nothing moves the clock between the tap and this check, so the answer has to clear the notice
  // and close the window by itself.
  expect([confirmed.mock.calls.length, getWin4(), connectionLost.isShowing]).toEqual([1, null, false]);
  clock.play(1);
  showWin1('plain' as string);
  expect([getWin4(), getWin1()?.name]).toEqual([null, 'plain']);
});

test('an alert that something has closed opens again, even in the next scene, but not in the login scene', () => {
  connectionLost.show('lost', confirmed);
  const texts = () => textsOf(getWin4()).includes('lost');
  closeWin4();
  expect(texts()).toBe(false);
  clock.play(0.5);
  expect(texts()).toBe(true);
  // The retry asks for the scene at the moment it runs, so it finds the new one and not the one in
  // which the alert was ordered.
  enterScene('ViewFishing');
  clock.play(0.5);
  expect(texts()).toBe(true);
  enterScene('ViewLogin');
  clock.play(0.5);
  // The login scene drops the notice without calling `confirmed`, hence the 0.
  expect([texts(), connectionLost.isShowing, confirmed.mock.calls.length]).toEqual([false, false, 0]);
});

test("an alert doesn't count as confirmed if its scene ends while it is loading", () => {
  // Changes scenes between the order and the loading, so the alert's first scene is already gone
  // when its window arrives. That end isn't 'missing', so the alert is opened again instead of
  // being answered.
  const load = vi.spyOn(assets, 'load').mockImplementationOnce((...request) => {
    enterScene('ViewFishing');
    assets.load(...request);
  });
  connectionLost.show('lost', confirmed);
  clock.play(0.5);
  expect([textsOf(getWin4()).includes('lost'), confirmed.mock.calls.length]).toEqual([true, 0]);
  load.mockRestore();
});

test('a second alert replaces the first one', () => {
  connectionLost.show('first', () => {});
  connectionLost.show('second', confirmed);
  clock.play(2);
  expect(textsOf(getWin4())).toContain('second');
});
