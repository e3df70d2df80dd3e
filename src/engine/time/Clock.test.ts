/*
 * Moves `Date.now` two minutes ahead and checks that the clock, which counts with
 * `performance.now()`, hardly moves.
 */
import { expect, test, vi } from 'vitest';
import { clock } from './Clock';

test('the game’s time doesn’t change when the player sets the device’s clock', () => {
  const before = clock.now();
  const device = vi.spyOn(Date, 'now').mockReturnValue(before + 120_000);
  expect(clock.now() - before).toBeLessThan(60_000);
  device.mockRestore();
});
