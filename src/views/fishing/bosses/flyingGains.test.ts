/*
 * Checks how a win is split into fifteen random gains.
 */
import { expect, test } from 'vitest';
import { gainsOf } from './flyingGains';

test.each([
  [40, 1],
  [3000, 10],
  [300_000, 1000],
  [15_000_000, 10_000],
])('a strike that wins %i throws gains of about a fifteenth, as round as %i', (won, unit) => {
  const gains = gainsOf(won);
  // A share of 1 is an even fifteenth. A win of 40 can give 1 instead of 2.67, a share of 0.375,
  // hence the low bound.
  const shares = gains.map((gain) => (gain * gains.length) / won);
  expect([gains.length, gains.filter((gain) => gain % unit || gain === 0)]).toEqual([15, []]);
  expect([Math.min(...shares) >= 0.3, Math.max(...shares) <= 1.3]).toEqual([true, true]);
});
