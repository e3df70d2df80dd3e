import { expect, test } from 'vitest';
import { Pace } from './Pace';

/** Returns the screen's frames in which the game makes a step, in ten seconds. Every other frame is late by `jitter`; lost ones never come. */
function play(rate: number, jitter = 0, isLost = (_frame: number) => false): number[] {
  const pace = new Pace();
  const frames = Array.from({ length: rate * 10 }, (_, frame) => frame).filter((frame) => !isLost(frame));
  return frames.filter((frame) => pace.takes(5000 + (frame * 1000) / rate + (frame % 2) * jitter));
}

const gaps = (taken: number[]) => new Set(taken.slice(1).map((frame, i) => frame - (taken[i] as number)));

test.each([
  [50, 1],
  [60, 1],
  [75, 1],
  [90, 1],
  [100, 1],
  [120, 2],
  [144, 2],
  [165, 2],
  [240, 3],
])('on a screen with %d frames a second, steps are always %d frames apart', (rate, gap) => {
  // During the first half second, the screen's rate isn't known yet.
  for (const jitter of [0, 1]) expect([...gaps(play(rate, jitter).filter((frame) => frame > rate / 2))]).toEqual([gap]);
});

test('after a lost frame, the next one makes a step', () => {
  const taken = play(120, 0, (frame) => frame % 50 === 0).filter((frame) => frame > 60);
  expect(Math.max(...gaps(taken))).toBeLessThanOrEqual(3);
  expect(taken.length).toBeGreaterThan(550);
});
