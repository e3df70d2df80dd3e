import { expect, test, vi } from 'vitest';
import { clock } from './Clock';

test('whoever sets the device’s time while the game runs doesn’t change the game’s', () => {
  const before = clock.now();
  const device = vi.spyOn(Date, 'now').mockReturnValue(before + 120_000);
  expect(clock.now() - before).toBeLessThan(60_000);
  device.mockRestore();
});
