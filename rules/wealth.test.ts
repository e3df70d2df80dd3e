/*
 * Checks `huntAfter` with one level, first for whole states in typical situations, then for a
 * storage that rounding could leave one coin short.
 */
import { expect, test } from 'vitest';
import { huntAfter } from './wealth';

/** 25 gold per second, and a full storage after 2400 seconds */
const level = { GoldPermin: 1500, GoldLimit: 60_000, TotalTime: 60 };

// In the second row, 10 seconds fill the storage: 2400 × 25 = 60,000 gold, and 3600 − 2390 − 10 =
// 1200 seconds are left.
test.each<[what: string, stored: number, today: number, passed: number, gold: number, left: number, isOver: boolean]>([
  ['he is collecting gold', 100, 100, 60, 4000, 3440, false],
  ['his storage is full, so his time stops', 2390, 2390, 60, 60_000, 1200, false],
  ['his time ends', 0, 3590, 60, 250, 0, false],
  ['his time has ended and all gold was claimed', 0, 3600, 60, 0, 0, true],
  ["yesterday's gold can still be claimed the next day", 2400, 0, 60, 60_000, 3600, false],
])('%s', (_, stored, today, passed, gold, left, isOver) => {
  expect(huntAfter(level, stored, today, passed)).toEqual({ gold, left, isOver });
});

test('a full storage contains exactly its limit', () => {
  const odd = { ...level, GoldPermin: 1550 };
  expect(huntAfter(odd, (60_000 / 1550) * 60, 0, 0).gold).toBe(60_000);
});
