import { expect, test } from 'vitest';
import { getRandomResut, morsels } from './feast';

test.each([10, 95, 160, 330, 640])('a multiple of %i is served whole, in few morsels', (times) => {
  for (let i = 0; i < 50; i++) {
    const served = getRandomResut(times);
    expect(served.reduce((sum, index) => sum + (morsels[index - 1] ?? Number.NaN), 0)).toBe(Math.ceil(times / 10) * 10);
    expect(served.length).toBeLessThanOrEqual(24);
  }
});
