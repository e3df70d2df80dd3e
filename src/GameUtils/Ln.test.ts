/*
 * Checks that a known code gives its whole entry, and an unknown one gives undefined.
 */
import { expect, test } from 'vitest';
import { Ln } from './Ln';

test.each([
  [13, { desc: 'server_6', socket: false, extra: 1 }],
  [24, { desc: 'server_17' }],
  [71, { desc: '账号存在违规行为，已被系统永久封禁', socket: false }],
  [500, undefined],
])('refusal %d', (code, entry) => {
  expect(Ln.getErrorCode(code)).toEqual(entry);
});
