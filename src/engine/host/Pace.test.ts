import { expect, test } from 'vitest';
import { Pace } from './Pace';

/** Counts the screen's frames from each step to the next, for ten seconds. Every other frame is late by `jitter`. */
function play(rate: number, jitter: number): number[] {
  const pace = new Pace();
  const taken: number[] = [];
  for (let frame = 0; frame < rate * 10; frame++) {
    if (pace.takes(5000 + (frame * 1000) / rate + (frame % 2) * jitter)) taken.push(frame);
  }
  return taken.slice(1).map((frame, i) => frame - (taken[i] as number));
}

test.each([
  [50, 50, [1]],
  [60, 60, [1]],
  [60.3, 60.3, [1]],
  [75, 60, [1, 2]],
  [90, 60, [1, 2]],
  [120, 60, [2]],
  [144, 60, [2, 3]],
  [240, 60, [4]],
])('a screen with %d frames a second gives %d even steps a second', (rate, steps, gaps) => {
  for (const jitter of [0, 2]) {
    const found = play(rate, jitter);
    expect(Math.abs(found.length / 10 - steps)).toBeLessThan(0.5);
    // The first steps are left out, because the rhythm isn't found yet.
    expect([...new Set(found.slice(2))].sort()).toEqual(gaps);
  }
});

test('steps that were missed during a pause aren’t made up for', () => {
  const pace = new Pace();
  const frames = (from: number) => Array.from({ length: 120 }, (_, i) => from + (i * 1000) / 120).filter((time) => pace.takes(time));
  frames(0);
  expect(frames(60_000).length).toBeLessThan(63);
});
