/*
 * Plays the game loop on a manual clock and checks when keyed calls run. Waiting calls are kept in
 * a static map, so the keys are freed before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loop } from '#engine/Loop';
import { reportErrorsTo } from '#engine/report';
import { ManualClock } from '#engine/time/ManualClock';
import { UtilsCoroutine } from './UtilsCoroutine';

let clock: ManualClock;
let calls: string[];
const say = (what?: string) => calls.push(`${what}`);

beforeEach(() => {
  clock = ManualClock.install();
  calls = [];
  for (const key of ['a', 'b', 'c']) UtilsCoroutine.stopByKey(key);
});

test('a key can only be used once at a time, and again after it was stopped', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  UtilsCoroutine.waitByKey('a', 1, say, 'first');
  clock.play(0.5);
  // Refused with a warning, and the call that is already waiting keeps its delay and its argument.
  UtilsCoroutine.waitByKey('a', 0, say, 'refused');
  clock.play(0.6);
  expect([calls, warn.mock.calls]).toEqual([['first'], [['Coroutine key already exists: a']]]);
  warn.mockRestore();

  UtilsCoroutine.waitByKey('a', 1, say, 'stopped');
  UtilsCoroutine.stopByKey('a');
  // A delay of 0 doesn't call at once, but in the next frame, as soon as some time has been
  // counted.
  UtilsCoroutine.waitByKey('a', 0, say, 'next frame');
  clock.play(1 / 60);
  expect(calls).toEqual(['first', 'next frame']);
});

test('repeated calls keep their interval, and pause together with the game', () => {
  UtilsCoroutine.waitByKey('a', 0.5, say, 'tick', 3);
  clock.play(1.1);
  expect(calls).toHaveLength(2);
  loop.paused = true;
  clock.play(10);
  loop.paused = false;
  // The second call came shortly after one second. Since then only about 0.3 seconds of the game's
  // time have passed, less than the interval of 0.5, because the 10 paused seconds don't count.
  clock.play(0.2);
  expect(calls).toHaveLength(2);
  clock.play(5);
  expect(calls).toHaveLength(3);
});

test('calls may add and stop each other, and an error doesn’t stop the others', () => {
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  UtilsCoroutine.waitByKey('a', 0, () => {
    say('a');
    UtilsCoroutine.stopByKey('b');
    // The key is free again because the entry was deleted before its last call. The new entry
    // isn't in the list that this frame works through, so it waits for the next frame.
    UtilsCoroutine.waitByKey('a', 0, say, 'a again');
    throw new Error('broken');
  });
  UtilsCoroutine.waitByKey('b', 0, say, 'b');
  UtilsCoroutine.waitByKey('c', 0, say, 'c');
  clock.play(1 / 60);
  // `b` was stopped before its turn and is skipped, while `c` is still called after the error.
  expect(calls).toEqual(['a', 'c']);
  clock.play(1);
  expect([calls, errors.length]).toEqual([['a', 'c', 'a again'], 1]);
  reportErrorsTo(before);
});
