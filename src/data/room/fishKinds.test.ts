/*
 * Checks the order in which a fish's row is chosen: family range first, then role, then its own
 * kind.
 */
import { expect, test } from 'vitest';
import { getRealFishKindId } from './fishKinds';

test.each([
  ['its own', 100, 0, 100],
  ['that of its role', 100, 41, 800],
  ['that of its family, whatever its role', 1415, 41, 1410],
  ['its own as a marshal', 115, 16, 115],
])('the kind whose row describes a fish: %s', (_, kind, role, row) => {
  expect(getRealFishKindId(kind, role)).toBe(row);
});
