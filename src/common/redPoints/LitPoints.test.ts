import { expect, test } from 'vitest';
import { LitPoints } from './LitPoints';
import type { RedTypeName } from './RedType';

test.each<[type: RedTypeName, lit: number, asked: number, shown: boolean]>([
  ['sjZL', 7, 180, true],
  ['sjZL', 7, 160, false],
  ['sjZL', 7, 780, true],
  ['sjZL', 13, 131, true],
  ['sjZL', 11, 15, false],
  ['newPlayerActive', 23, 1, true],
  ['newPlayerActive', 23, 2, false],
  ['newPlayerActive', 16, 1, true],
  ['newPlayerActive', 31, 3, true],
  ['hzjActive', 101, 0, true],
])('if "%s" is lit in part %i, then part %i is lit: %s', (type, part, asked, shown) => {
  const points = new LitPoints();
  points.set(type, true, part);
  expect(points.isLit(type, asked)).toBe(shown);
});

test('a type stays lit as long as one of its parts is lit', () => {
  const points = new LitPoints();
  for (const part of [101, 105]) points.set('hzjActive', true, part);
  points.set('hzjActive', false, 105);
  expect([0, 101, 105].map((part) => points.isLit('hzjActive', part))).toEqual([true, true, false]);
  points.set('hzjActive', false, 101);
  expect(points.isLit('hzjActive')).toBe(false);
});
