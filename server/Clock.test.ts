/*
 * Drives `steadyTime` with a settable clock.
 */
import { expect, it } from 'vitest';
import { steadyTime } from './Clock';

it('if the machine’s clock is set back, time goes on until that clock has caught up', () => {
  let machine = 0;
  const now = steadyTime(() => machine);
  const told = [100_000, 101_000, 41_000, 42_000, 102_500, 200_000, 199_000].map((time) => {
    machine = time;
    return now();
  });
  // The fall by 60,000 is bridged until 102,500; the last one, by 1000, is within the tolerance.
  expect(told).toEqual([100_000, 101_000, 101_000, 102_000, 102_500, 200_000, 199_000]);
});
