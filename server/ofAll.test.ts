/*
 * Counts how often the per-player callback runs while a fake clock moves, which tells reused lists
 * from rebuilt ones.
 */
import { expect, it, vi } from 'vitest';
import { Clock } from './Clock';
import { ofAll } from './ofAll';
import type { World } from './World';

it.each([
  [600, [600, 600, 1200]],
  [2, [2, 4, 6]],
])('with %i accounts, a list is up to date or at most five seconds old', (count, looks) => {
  let now = 0;
  const world = { accounts: { all: Array(count).fill({}) }, clock: new Clock(() => now) } as unknown as World;
  const look = vi.fn((_who: unknown, points: number) => points);
  const pointsOfAll = ofAll(look);
  // 0 and 4999 fall into slot 0 of 5000 ms, 5000 into slot 1.
  for (const [i, time] of [0, 4999, 5000].entries()) {
    now = time;
    expect(pointsOfAll(world, 7)).toEqual(Array(count).fill(7));
    expect(look).toHaveBeenCalledTimes(looks[i] ?? 0);
  }
});
