/*
 * Runs each check over good and bad inputs while `alert` is replaced by a counter. The good ones
 * go first, while the count must still be zero; after that, each refused input must add exactly
 * one message.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { chkValidAccount, chkValidCode, chkValidPhone } from './inputChecks';

afterEach(() => {
  vi.unstubAllGlobals();
});

test.each([
  [chkValidPhone, ['13912345678'], ['12912345678', '1391234567', '139123456789', '23912345678', '']],
  [chkValidCode, ['0123'], ['123', '12345', '12a4', '']],
  [chkValidAccount, ['anna', '海王7'], ['an na', 'a_b', '']],
])('%o accepts valid inputs, and shows a message for all others', (check, valid, invalid) => {
  const told = vi.fn();
  vi.stubGlobal('alert', told);
  expect(valid.map(check)).toEqual(valid.map(() => true));
  expect(told).not.toHaveBeenCalled();
  expect(invalid.map(check)).toEqual(invalid.map(() => false));
  expect(told).toHaveBeenCalledTimes(invalid.length);
});
