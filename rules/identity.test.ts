/*
 * Runs both identity validators against accepted and rejected texts.
 */
import { expect, test } from 'vitest';
import { isIdentityNumber, isRealName } from './identity';

// Province 91 instead of 11 adds 8 × 7 = 56 to the weighted sum, so remainder 2 (X) becomes 3 (9).
test.each([
  ['11010519491231002X', true],
  ['910105194912310029', true],
  ['11010519491231002x', false],
  ['110105194912310022', false],
  ['11010519491331002X', false],
  ['99010519491231002X', false],
  ['110105491231002', false],
  ['', false],
])('%s is an identity number: %s', (id, valid) => expect(isIdentityNumber(id)).toBe(valid));

// Lengths 1 and 21 lie just outside the permitted 2 to 20.
test.each([
  ['王小明', true],
  ['买买提·阿里', true],
  ['王', false],
  ['Anna', false],
  ['王'.repeat(21), false],
])('%s is a real name: %s', (name, valid) => expect(isRealName(name)).toBe(valid));
