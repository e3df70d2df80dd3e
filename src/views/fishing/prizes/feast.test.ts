/*
 * Serves each multiple fifty times, because the dishes are drawn at random.
 */
import { expect, test } from 'vitest';
import { getRandomResut, morsels } from './feast';

test.each([10, 95, 160, 330, 640])("the dishes add up to a multiple of %i, and there aren't too many", (times) => {
  for (let i = 0; i < 50; i++) {
    const served = getRandomResut(times);
    // Multiples are rounded up to whole buns, so 95 must add up to 100.
    expect(served.reduce((sum, index) => sum + (morsels[index - 1] ?? Number.NaN), 0)).toBe(Math.ceil(times / 10) * 10);
    expect(served.length).toBeLessThanOrEqual(24);
  }
});
